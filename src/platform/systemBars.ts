import { StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

/** Android's bar with three buttons, the tallest. */
const TALLEST_BOTTOM_BAR = 48;

/**
 * How far the status bar and the bottom bar (buttons or home indicator) reach into the window. The
 * system doesn't say before it has laid the window out; room is then left for any bottom bar.
 */
export function getSystemInsets(): { top: number; bottom: number } {
  const { top = 0, bottom = TALLEST_BOTTOM_BAR } = initialWindowMetrics?.insets ?? {};
  return { top: top || (StatusBar.currentHeight ?? 0), bottom };
}
