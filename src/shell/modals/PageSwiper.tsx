import { useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { BOTTOM_INSET, height, width } from '@/foundation/constants';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { PageDots } from '@/ui/kit/tabs/PageDots';
import type { ScreenProps } from '../navigation/routes';
import { type TutorialPage, WHOLE_PAGE } from './introPages';
import { pictureArea } from './pictureArea';
import { useOnce } from './useOnce';

/** A pager of full-screen pictures. The button that is part of the last picture calls `onEnd`. */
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
        <PageDots
          count={pages.length}
          index={current}
          onPress={index => scroll.current?.scrollTo({ x: index * width, animated: true })}
          color="#292c41"
          activeColor="#9fd2f3"
          spacing={22}
          style={styles.dots}
        />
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
    height: 32,
    alignSelf: 'center',
  },
});
