import { Pressable, StyleSheet } from 'react-native';

type Props = {
  onPress?: () => void;
  /** Dims the screen beneath. */
  color?: string;
  /** Hides the backdrop from screen readers and the tab key, so that there is one "close". */
  hasCloseButton?: boolean;
};

/** Fills its parent behind a dialog's content and takes the taps beside it. Render it first. */
export const Backdrop = ({ onPress, color, hasCloseButton }: Props) => (
  <Pressable
    role="button"
    {...(hasCloseButton ? { 'aria-hidden': true, tabIndex: -1 } : { 'aria-label': '关闭' })}
    style={[StyleSheet.absoluteFill, { backgroundColor: color }]}
    onPress={onPress}
    // VoiceOver would otherwise tap the middle, where the dialog lies.
    onAccessibilityTap={onPress}
  />
);
