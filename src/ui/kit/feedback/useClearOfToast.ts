import { useRef, useState } from 'react';
import { type LayoutChangeEvent, useWindowDimensions, type View } from 'react-native';
import { NAVBAR_HEIGHT } from '@/foundation/constants';

type Span = { top: number; height: number };

/** Half the height of a toast of two lines, and a gap. */
const REACH = 32;

/** How far content that is centred in `box` must move to leave the toast's place free. */
function getShift(box: Span, contentHeight: number, windowHeight: number) {
  const toastTop = windowHeight / 2 - REACH;
  // Under a native bar the screen's middle lies lower than the window's.
  const toastBottom = (windowHeight + NAVBAR_HEIGHT) / 2 + REACH;
  const room = (box.height - contentHeight) / 2;
  const top = box.top + room;
  const up = top + contentHeight - toastTop;
  const down = toastBottom - top;
  if (up <= 0 || down <= 0) return 0;
  if (up <= room) return -up;
  return down <= room ? down : 0;
}

/**
 * A failed request shows a toast in the middle of the screen, just where a centred view would
 * stand. Gives the props for the box and for the content that is centred in it.
 */
export function useClearOfToast() {
  const ref = useRef<View>(null);
  const [box, setBox] = useState<Span>();
  const [contentHeight, setContentHeight] = useState(0);
  const { height: windowHeight } = useWindowDimensions();
  const translateY = box ? getShift(box, contentHeight, windowHeight) : 0;
  return {
    box: {
      ref,
      onLayout: () =>
        ref.current?.measureInWindow((_x, top, _w, height) => setBox({ top, height })),
    },
    content: {
      onLayout: (event: LayoutChangeEvent) => setContentHeight(event.nativeEvent.layout.height),
      style: { alignItems: 'center', transform: [{ translateY }] } as const,
    },
  };
}
