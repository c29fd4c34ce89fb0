import { Image as AnimatedPicture } from 'expo-image';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { BOTTOM_INSET, GENERAL_STATUS_BAR_HEIGHT, width } from '@/foundation/constants';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { icons } from '@/ui/kit/registries/icons';
import type { ScreenProps } from '../navigation/routes';
import type { TutorialPage } from './introPages';
import { pictureArea } from './pictureArea';
import { TrophyFace } from './TrophyFace';

/** The amount on the tutorial's mock win page. */
const EXAMPLE_PRIZE = 100;

/**
 * One page of the tutorial. Each further page is pushed as a new screen; the last is the win page.
 */
export function IntroTutorial(props: ScreenProps<'Modal.IntroTutorial'>) {
  const { args, pages = [], currentIdx = 0, navigator } = props;
  const page = pages[currentIdx];
  const end = () => args?.onTutorialEnd?.();
  return (
    <View style={styles.page}>
      {page ? (
        <Page {...page} goNext={() => args?.goNext(navigator)} />
      ) : (
        <TrophyFace amount={EXAMPLE_PRIZE}>
          <Touchable aria-label="现在就去赢" style={styles.end} onPress={end}>
            <Image
              source={require('@/assets/tutorial/bnt.png')}
              resizeMode="contain"
              style={styles.picture}
            />
          </Touchable>
        </TrophyFace>
      )}
      <Touchable aria-label="跳过" style={styles.skip} onPress={end}>
        <Image source={icons.skip} resizeMode="contain" style={styles.skipPicture} />
      </Touchable>
    </View>
  );
}

function Page({ imageSource, button, goNext }: TutorialPage & { goNext: () => void }) {
  return (
    <>
      <Image source={imageSource} resizeMode="contain" style={styles.picture} />
      {button ? (
        // A plain `Pressable`: a pressed style would affect only the finger icon.
        <Pressable
          role="button"
          aria-label="下一步"
          style={[pictureArea(button, 'contain'), styles.area]}
          onPress={goNext}
        >
          {button.pointerDisabled ? null : (
            <AnimatedPicture
              source={require('@/assets/tutorial/finger.gif')}
              contentFit="contain"
              style={styles.finger}
            />
          )}
        </Pressable>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  picture: { width: '100%', height: '100%' },
  area: { alignItems: 'flex-end', justifyContent: 'center' },
  finger: { width: 44.0625, height: 30 },
  end: {
    position: 'absolute',
    bottom: 10 + BOTTOM_INSET,
    left: 20,
    width: width - 40,
    height: (306 / 688) * width,
  },
  skip: {
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 2,
    width: width / 2.5,
    alignItems: 'flex-end',
    paddingTop: GENERAL_STATUS_BAR_HEIGHT + 5,
    paddingRight: 10,
    paddingBottom: 10,
  },
  skipPicture: { width: 86, height: 30 },
});
