import { useEffect, useRef } from 'react';
import { Animated, type ImageSourcePropType, Platform, StyleSheet } from 'react-native';
import { width } from '@/foundation/constants';
import { ws } from '@/ui/kit/units';

const GROW_MS = 1500;

type Props = { picture: ImageSourcePropType; bodyHeight: number };

/** The blurred image behind an expanded section. It zooms in slowly after mounting. */
export function SectionBackground({ picture, bodyHeight }: Props) {
  const scale = useRef(new Animated.Value(1)).current;
  useEffect(() => {
    const growth = Animated.timing(scale, {
      toValue: 1.2,
      duration: GROW_MS,
      useNativeDriver: Platform.OS !== 'web',
    });
    growth.start();
    return () => growth.stop();
  }, [scale]);
  return (
    <Animated.Image
      source={picture}
      resizeMode="cover"
      style={[styles.picture, { height: bodyHeight + ws(230), transform: [{ scale }] }]}
    />
  );
}

const styles = StyleSheet.create({ picture: { position: 'absolute', top: 0, left: 0, width } });
