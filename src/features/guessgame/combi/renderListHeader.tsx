import { Image, StyleSheet, View } from 'react-native';
import { icons } from '@/ui/kit/registries/icons';
import { space } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';

/** The header of an answer sheet: the logo, and a folded corner for a grey or blue background. */
export const renderListHeader = (isOnBlue = false) => (
  <View style={styles.header}>
    <Image source={icons.guessGame.icon} resizeMode="contain" style={styles.logo} />
    <Image source={icons.guessGame[isOnBlue ? 'cornerBlue' : 'corner']} style={styles.corner} />
  </View>
);

const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingTop: space.l },
  logo: { width: ws(250), height: ws(65) },
  corner: { position: 'absolute', top: 0, right: 0, width: ws(85), height: ws(85) },
});
