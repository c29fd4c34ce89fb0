import { AccessibilityInfo, Platform } from 'react-native';

/**
 * Makes VoiceOver or TalkBack say a text, also one that still shows from the last attempt. Browsers
 * read out live regions and alerts by themselves.
 */
export function announce(text: string): void {
  if (Platform.OS === 'web') return;
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}
