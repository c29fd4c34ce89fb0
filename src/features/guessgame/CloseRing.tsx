import { Image, StyleSheet, View } from 'react-native';
import { icons } from '@/ui/kit/registries/icons';
import { GRAY_THEME_COLOR } from './look';

/** A dialog's close icon. The caller wraps it in a touchable. */
export function CloseRing({ color = GRAY_THEME_COLOR }: { color?: string }) {
  return (
    <View style={styles.box}>
      <Image
        source={require('@/assets/close-border.png')}
        style={[styles.ring, { tintColor: color }]}
      />
      <Image source={icons['x-gray']} style={styles.cross} />
    </View>
  );
}

const SIDE = 46;

const styles = StyleSheet.create({
  box: { width: SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', width: SIDE, height: SIDE },
  cross: { width: 16, height: 16 },
});
