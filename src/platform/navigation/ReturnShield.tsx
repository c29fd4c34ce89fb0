import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useLingering } from '../useLingering';

/** The longest gap between the two taps of a double tap. */
export const DOUBLE_TAP_MS = 300;

/**
 * Swallows touches for a moment after a pushed or modal screen has closed over this one: the second
 * tap of a double tap would hit whatever lies beneath the button that closed it.
 */
export function ReturnShield({ isInOtherTab }: { isInOtherTab: boolean }) {
  const isBeneath = !useIsFocused() && !isInOtherTab;
  if (!useLingering(isBeneath, DOUBLE_TAP_MS)) return null;
  return <View testID="return-shield" collapsable={false} style={styles.shield} />;
}

const styles = StyleSheet.create({ shield: { position: 'absolute', inset: 0 } });
