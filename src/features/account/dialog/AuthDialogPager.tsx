import type { ReactElement } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { hidden } from '@/ui/kit/theme';
import { PAGE_WIDTH } from './fields';
import { useGlide } from './useGlide';

type Props = {
  index: number;
  /** Each is as wide as the strip's window. */
  pages: ReactElement[];
};

const SLIDE_MS = 200;

/** Pages side by side behind a window that shows one. */
export function AuthDialogPager({ index, pages }: Props) {
  const left = useGlide(-index * PAGE_WIDTH, SLIDE_MS);
  return (
    <View style={styles.window} pointerEvents="box-none">
      <Animated.View
        style={[styles.strip, { transform: [{ translateX: left }] }]}
        pointerEvents="box-none"
      >
        {pages.map((page, place) => {
          const isCovered = place !== index;
          return (
            <View
              // Each visit begins with fields that show what the form holds by then.
              key={`${page.key} ${isCovered}`}
              aria-hidden={isCovered}
              style={[styles.page, isCovered && hidden]}
              pointerEvents="box-none"
            >
              {page}
            </View>
          );
        })}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, width: PAGE_WIDTH, alignSelf: 'center', overflow: 'hidden' },
  strip: { flexDirection: 'row' },
  page: { width: PAGE_WIDTH },
});
