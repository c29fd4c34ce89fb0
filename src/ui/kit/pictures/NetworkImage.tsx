/*
 * Shows a remote picture at a size computed from its natural dimensions. The component first
 * renders with the target side alone, then an effect measures the URL and sets both sides. With
 * `showIndicator` the picture becomes a background with a spinner on it until loading ends;
 * without it a plain image is enough.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Image, type ImageProps, type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { SystemSpinner } from '../feedback/SystemSpinner';
import { ImageBackground } from './ImageBackground';
import { pictureSource } from './pictureSource';

type Props = {
  url?: string;
  targetWidth?: number;
  /** Used only without `targetWidth`. */
  targetHeight?: number;
  /** Called with the picture's natural size. */
  onImageGetSize?: (width: number, height: number) => void;
  /** Called when the picture can't be loaded. */
  onError?: () => void;
  showIndicator?: boolean;
  style?: StyleProp<ImageStyle>;
  resizeMode?: ImageProps['resizeMode'];
  resizeMethod?: ImageProps['resizeMethod'];
  'aria-label'?: string;
  children?: ReactNode;
};

/**
 * A remote picture whose height (or width) follows its aspect ratio. It is measured once, on mount:
 * use the URL as its key where the URL can change.
 */
export function NetworkImage(props: Props) {
  const { url, targetWidth, targetHeight, resizeMode = 'cover', resizeMethod = 'auto' } = props;
  // The side that isn't given is 0 until the measurement arrives, so the picture takes no space in
  // that direction unless `style` sets it.
  const [size, setSize] = useState({ width: targetWidth ?? 0, height: targetHeight ?? 0 });
  const [isLoading, setIsLoading] = useState(true);
  // Holds the props of the first render, so the effect runs once. Callbacks and target sizes
  // passed later are not used by it.
  const first = useRef(props).current;

  useEffect(() => {
    if (!first.url) return;
    // Cleared on unmount, so a late measurement neither sets state nor calls back.
    let isShown = true;
    const measured = (width: number, height: number) => {
      if (!isShown) return;
      if (first.targetWidth) {
        // A picture of 800 by 400 with a target width of 200 becomes 400 / 800 * 200 = 100 high.
        setSize({ width: first.targetWidth, height: (height / width) * first.targetWidth });
      } else if (first.targetHeight) {
        setSize({ width: (width / height) * first.targetHeight, height: first.targetHeight });
      }
      // Reported even when neither target is given and the size stays as it was.
      first.onImageGetSize?.(width, height);
    };
    Image.getSize(first.url, measured, () => isShown && first.onError?.());
    return () => {
      isShown = false;
    };
  }, [first]);

  const shared = { source: pictureSource(url), resizeMode, 'aria-label': props['aria-label'] };
  if (!props.showIndicator) return <Image {...shared} style={[size, props.style]} />;

  // Runs on success and on failure alike, so a broken picture doesn't leave the spinner turning.
  // The spinner goes one frame later.
  const stop = () => requestAnimationFrame(() => setIsLoading(false));
  return (
    <ImageBackground
      {...shared}
      resizeMethod={resizeMethod}
      style={[styles.box, size, props.style]}
      onLoad={stop}
      onError={stop}
    >
      {isLoading ? <SystemSpinner size="small" /> : null}
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
