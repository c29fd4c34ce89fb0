import { StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

/** How far the status bar and the bottom bar (buttons or home indicator) reach into the window. */
export function getSystemInsets(): { top: number; bottom: number } {
  const { top = 0, bottom = 0 } = initialWindowMetrics?.insets ?? {};
  return { top: top || (StatusBar.currentHeight ?? 0), bottom };
}
