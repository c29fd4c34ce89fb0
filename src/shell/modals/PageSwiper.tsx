import { useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { BOTTOM_INSET, height, width } from '@/foundation/constants';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import type { ScreenProps } from '../navigation/routes';
import type { TutorialPage } from './introPages';
import { pictureArea, WHOLE_PAGE } from './pictureArea';
import { useOnce } from './useOnce';

/** Full-screen pictures to swipe through. The button drawn on the last one leads on. */
export function PageSwiper({ pages = [], onEnd }: ScreenProps<'Modal.PageSwiper'>) {
  const scroll = useRef<ScrollView>(null);
  const [current, setCurrent] = useState(0);
  const callOnEnd = useOnce(onEnd);

  const renderPage = ({ imageSource, button = WHOLE_PAGE }: TutorialPage, index: number) => (
    <View key={index} style={styles.page} aria-hidden={index !== current}>
      <Image source={imageSource} resizeMode="cover" style={styles.page} />
      {index === pages.length - 1 ? (
        <Touchable aria-label="立即开始" style={pictureArea(button, 'cover')} onPress={callOnEnd} />
      ) : null}
    </View>
  );
  const renderDot = (_: unknown, index: number) => (
    <Touchable
      key={index}
      role="tab"
      aria-label={`第${index + 1}页`}
      aria-selected={index === current}
      style={styles.touch}
      onPress={() => scroll.current?.scrollTo({ x: index * width, animated: true })}
    >
      <View style={[styles.dot, index === current && styles.currentDot]} />
    </Touchable>
  );

  return (
    <View style={styles.screen}>
      <ScrollView
        ref={scroll}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setCurrent(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {pages.map(renderPage)}
      </ScrollView>
      {pages.length > 1 ? (
        <View style={styles.dots} role="tablist">
          {pages.map(renderDot)}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { width, height, overflow: 'hidden' },
  dots: {
    position: 'absolute',
    bottom: Math.max(12, BOTTOM_INSET),
    flexDirection: 'row',
    alignSelf: 'center',
  },
  touch: { width: 22, height: 32, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '#292c41' },
  currentDot: { backgroundColor: '#9fd2f3' },
});
