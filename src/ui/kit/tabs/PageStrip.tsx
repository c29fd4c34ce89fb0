import type { ReactElement } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { useGlide } from '../hooks/useGlide';
import { hidden } from '../theme';

type Props = {
  index: number;
  pageWidth: number;
  pages: ReactElement[];
};

const SLIDE_MS = 200;

/** Shows one of several pages and slides when `index` changes. It can't be swiped. */
export function PageStrip({ index, pageWidth, pages }: Props) {
  const left = useGlide(-index * pageWidth, SLIDE_MS);
  return (
    <View style={[styles.window, { width: pageWidth }]} pointerEvents="box-none">
      <Animated.View
        // As wide as all pages: Android scrolls nothing that lies outside its parent's bounds.
        style={[
          styles.strip,
          { width: pages.length * pageWidth, transform: [{ translateX: left }] },
        ]}
        pointerEvents="box-none"
      >
        {pages.map((page, place) => {
          const isCovered = place !== index;
          return (
            <View
              key={page.key}
              aria-hidden={isCovered}
              style={[{ width: pageWidth }, isCovered && hidden]}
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
  window: {
    flex: 1,
    alignSelf: 'center',
    overflow: 'hidden',
    // A browser scrolls a box with hidden overflow towards whatever gets the focus during a slide.
    ...(Platform.OS === 'web' && ({ overflow: 'clip' } as object)),
  },
  strip: { flex: 1, flexDirection: 'row' },
});
