import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { RoundButton } from '../buttons/RoundButton';
import { colors, space, text } from '../theme';
import { RetryMessageContext } from './retryMessage';
import { useClearOfToast } from './useClearOfToast';

type Props = {
  onRetry: () => void;
  /** Replaces the general error text. */
  message?: string;
  /** The page's background, which sets the text colour. */
  ground?: 'dark' | 'light';
  style?: StyleProp<ViewStyle>;
};

/** The error view of a page that failed to load, with a retry button. */
export const RetryView = memo(function RetryView({
  onRetry,
  message,
  ground = 'dark',
  style,
}: Props) {
  const knownReason = useContext(RetryMessageContext);
  const palette = colors[ground];
  const { box, content } = useClearOfToast();
  return (
    <View {...box} style={[styles.box, style]}>
      <View {...content}>
        <Svg width={72} height={56} viewBox="0 0 72 56">
          <Path
            d="M20 46a13 13 0 0 1-1.6-25.9A19 19 0 0 1 55 22.6 12 12 0 0 1 55 46Z"
            fill="none"
            stroke={palette.quiet}
            strokeWidth={3}
            strokeLinejoin="round"
          />
          <Path
            d="M36 25V33M36 39.5V39.6"
            stroke={colors.warning}
            strokeWidth={4.3}
            strokeLinecap="round"
          />
        </Svg>
        <Text style={[styles.message, { color: palette.quiet }]}>
          {message ?? knownReason ?? '加载失败，请检查网络或稍后重试'}
        </Text>
        <RoundButton label="重试" onPress={onRetry} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: space.xl },
  message: { ...text.body, textAlign: 'center', marginVertical: space.l },
});
