import { useRef, useState } from 'react';
import { LayoutAnimation } from 'react-native';
import type { Navigator } from '@/platform/navigation';

const TOGGLE_GAP_MS = 250;

/** Tracks whether the chat is full screen, which hides the contest's header and tabs. */
export function useFullScreenChat(navigator: Navigator) {
  const [hideContestInfo, setHideContestInfo] = useState(false);
  const toggledAt = useRef(0);

  /** Throttled: returns false when the call was dropped. */
  function toggleContestInfo(): boolean {
    if (Date.now() - toggledAt.current < TOGGLE_GAP_MS) return false;
    toggledAt.current = Date.now();
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    // The chat's bar is white, the contest's header dark.
    navigator.setStyle({ statusBarTextColorScheme: hideContestInfo ? 'light' : 'dark' });
    setHideContestInfo(!hideContestInfo);
    return true;
  }

  return { hideContestInfo, toggleContestInfo };
}

export type FullScreenChat = ReturnType<typeof useFullScreenChat>;
