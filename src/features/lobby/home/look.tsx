import { StyleSheet, View } from 'react-native';
import { width } from '@/foundation/constants';
import { Gradients } from '@/ui/icons/gradients';
import { colors } from '@/ui/kit/theme';

/** The ground of the lobby, darker than that of other pages. */
export const HOME_BG_COLOR = colors.grounds.night;

/** Lies behind the content of a closed section and of the buttons that look like one. */
export const renderGradientBkg = () => (
  <View pointerEvents="none" style={styles.background}>
    {Gradients.lobbyBkgGradient(width)}
  </View>
);

const styles = StyleSheet.create({ background: { position: 'absolute', top: 0, left: 0 } });
