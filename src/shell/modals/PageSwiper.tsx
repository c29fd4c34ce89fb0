import { Image, StyleSheet, View } from 'react-native';
import { height, width } from '@/foundation/constants';
import { Touchable } from '@/ui/kit/Touchable';
import type { ScreenProps } from '../routes';
import type { TutorialPage } from './introPages';
import { Pager } from './Pager';
import { pictureArea, WHOLE_PAGE } from './pictureArea';
import { useOnce } from './useOnce';

/** Full-screen pictures to swipe through. The button drawn on the last one leads on. */
export function PageSwiper({ pages = [], onEnd }: ScreenProps<'Modal.PageSwiper'>) {
  const callOnEnd = useOnce(onEnd);
  const renderPage = ({ imageSource, button = WHOLE_PAGE }: TutorialPage, index: number) => (
    <View style={styles.page}>
      <Image source={imageSource} resizeMode="cover" style={styles.page} />
      {index === pages.length - 1 ? (
        <Touchable aria-label="立即开始" style={pictureArea(button, 'cover')} onPress={callOnEnd} />
      ) : null}
    </View>
  );
  return <Pager pages={(pages as TutorialPage[]).map(renderPage)} />;
}

const styles = StyleSheet.create({ page: { width, height, overflow: 'hidden' } });
