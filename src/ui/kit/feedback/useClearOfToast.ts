import { useRef, useState } from 'react';
import { type LayoutChangeEvent, useWindowDimensions, type View } from 'react-native';
import { NAVBAR_HEIGHT } from '@/foundation/constants';

type Span = { top: number; height: number };

/** Half the height of a two-line toast, plus a gap. */
const REACH = 32;

/** How far content that is centred in `box` must shift so that the toast doesn't cover it. */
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
 * A failed request shows a toast in the middle of the screen, where it would cover a centred error
 * view. Returns props for the container and for its content that shift the content clear.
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
        ref.current?.measure((_x, _y, _width, height, _left, top) => setBox({ top, height })),
    },
    content: {
      onLayout: (event: LayoutChangeEvent) => setContentHeight(event.nativeEvent.layout.height),
      style: { alignItems: 'center', transform: [{ translateY }] } as const,
    },
  };
}
