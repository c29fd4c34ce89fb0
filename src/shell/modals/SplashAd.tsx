import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { BOTTOM_INSET, width } from '@/foundation/constants';
import type { StartAppAd } from '@/foundation/records';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { NetworkImage } from '@/ui/kit/pictures/NetworkImage';
import { colors, fonts, radius, space, TOUCH_TARGET } from '@/ui/kit/theme';
import { handleScreenDidAppear, useNavigatorEvent } from '../navigation/navigatorEvents';
import type { ScreenProps } from '../navigation/routes';
import { useOnce } from './useOnce';

const SECOND_MS = 1000;
const WITHOUT_AD_MS = 300;

/** An ad without a valid countdown would never end, and so would block start-up. */
const canEnd = (ad?: StartAppAd) => Number.isInteger(ad?.countDown) && Number(ad?.countDown) > 0;

function pickAd(ads?: StartAppAd[]): StartAppAd | undefined {
  const shown = Array.isArray(ads) ? ads.filter(canEnd) : [];
  return shown[Math.floor(Math.random() * shown.length)];
}

/** The start-up ad. It ends with its countdown, on skip, or when the user leaves its web page. */
export function SplashAd({ ads, onEnd, jump, navigator }: ScreenProps<'Modal.SplashAd'>) {
  const [ad] = useState(() => pickAd(ads));
  const [countDown, setCountDown] = useState(ad?.countDown ?? 0);
  const [isSkipped, setIsSkipped] = useState(false);
  const [isPageOpen, setIsPageOpen] = useState(false);
  const callOnEnd = useOnce(onEnd);

  const isCounting = ad !== undefined && countDown > 0 && !isPageOpen;
  useEffect(() => {
    if (!isCounting) return;
    const timer = setInterval(() => setCountDown(seconds => seconds - 1), SECOND_MS);
    return () => clearInterval(timer);
  }, [isCounting]);

  const isOver = countDown === 0;
  useEffect(() => {
    if (!isOver) return;
    const wait = setTimeout(callOnEnd, ad ? 0 : WITHOUT_AD_MS);
    return () => clearTimeout(wait);
  }, [isOver, ad, callOnEnd]);

  const jumpWebUrl = () => {
    setIsPageOpen(true);
    jump('Community.WebViewContainer', {
      source: ad?.jumpWebUrl ?? '',
      title: '',
      // The tabs replace both screens, so the web view needn't be popped first.
      onBeforePop: () => {
        callOnEnd();
        return true;
      },
    });
  };
  // The back key and the back gesture pop the web view without calling `onBeforePop`.
  useNavigatorEvent(navigator, event =>
    handleScreenDidAppear(event, () => {
      if (isPageOpen) callOnEnd();
    }),
  );

  if (!ad) return null;
  const skip = () => {
    setIsSkipped(true);
    callOnEnd();
  };
  return (
    <View style={styles.page}>
      <Picture {...ad} />
      {ad.hideSkipButton || isSkipped || isOver ? null : (
        <Touchable style={styles.skip} hitSlop={10} onPress={skip}>
          <Text style={styles.skipText}>{`跳过${String(countDown).padStart(2, '0')}s`}</Text>
        </Touchable>
      )}
      {ad.jumpWebUrl ? (
        <Touchable style={styles.more} onPress={jumpWebUrl}>
          <Text numberOfLines={1} style={styles.moreText}>
            {ad.jumpWebUrlButtonText ?? 'GO'}
          </Text>
        </Touchable>
      ) : null}
    </View>
  );
}

function Picture({ url, isVideo, isLongScrolling }: StartAppAd) {
  if (isVideo || !url) return null;
  if (!isLongScrolling) {
    // On Android, React Native's own Image halves what is taller than 2048 pixels.
    return <Image source={{ uri: url }} style={StyleSheet.absoluteFill} />;
  }
  return (
    <ScrollView style={StyleSheet.absoluteFill}>
      <NetworkImage url={url} targetWidth={width} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  skip: {
    position: 'absolute',
    top: 25,
    right: 15,
    minWidth: 76,
    height: 30,
    paddingHorizontal: space.m,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round,
    backgroundColor: colors.veil,
  },
  skipText: { ...fonts.regular, fontSize: 13, color: colors.dark.text },
  more: {
    position: 'absolute',
    bottom: 50 + BOTTOM_INSET,
    alignSelf: 'center',
    minWidth: (400 / 750) * width,
    maxWidth: width - 2 * space.xl,
    height: TOUCH_TARGET,
    paddingHorizontal: space.xl,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: radius.round,
    backgroundColor: colors.veil,
  },
  moreText: { ...fonts.medium, fontSize: 16, color: colors.dark.text },
});
