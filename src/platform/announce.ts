import { AccessibilityInfo, Platform } from 'react-native';

/** Makes VoiceOver say a text that shows only briefly. Others read it out from its live region. */
export function announce(text: string): void {
  if (Platform.OS !== 'ios') return;
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}
