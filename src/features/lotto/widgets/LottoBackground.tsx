import { Image, StyleSheet, View } from 'react-native';
import { icons } from '@/ui/kit/registries/icons';
import { ws } from '@/ui/kit/units';

/** Fills its parent with the lottery's picture and, if asked, the faint basketball. */
export const LottoBackground = ({ showLogoBg }: { showLogoBg?: boolean }) => (
  <View pointerEvents="none" style={StyleSheet.absoluteFill}>
    <Image source={icons.lobby.lotto['lotto-bg']} resizeMode="cover" style={styles.picture} />
    {showLogoBg ? (
      <Image source={icons.lobby.lotto['basketball-logo-bg']} style={styles.emblem} />
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  picture: { position: 'absolute', width: '100%', height: '100%' },
  emblem: {
    alignSelf: 'center',
    width: ws(560),
    height: ws(562),
    marginTop: ws(176),
    opacity: 0.1,
  },
});
