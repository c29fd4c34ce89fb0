import { StyleSheet, View } from 'react-native';
import { width } from '@/foundation/constants';
import { Gradients } from '@/ui/icons/gradients';
import { colors } from '@/ui/kit/theme';

/** The lobby's background, darker than that of other screens. */
export const HOME_BG_COLOR = colors.grounds.night;

/** The gradient behind a collapsed section and behind the buttons styled like one. */
export const renderGradientBkg = () => (
  <View pointerEvents="none" style={styles.background}>
    {Gradients.lobbyBkgGradient(width)}
  </View>
);

const styles = StyleSheet.create({ background: { position: 'absolute', top: 0, left: 0 } });
