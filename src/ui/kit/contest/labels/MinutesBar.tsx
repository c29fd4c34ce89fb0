import { StyleSheet, Text, View } from 'react-native';
import { fonts } from '../../theme';
import { onPhone } from '../../units';
import { ProgressBar } from './ProgressBar';

type Props = {
  minutes: number;
  maximum: number;
  fillColor?: string;
  trackColor?: string;
  /** In design units. */
  width: number;
  height?: number;
  /** The label's colour when no time is left. */
  zeroColor?: string;
};

/** A progress bar labelled with the minutes left to play. */
export function MinutesBar({ minutes, height = 17, zeroColor, ...props }: Props) {
  const color = (minutes <= 0 && zeroColor) || 'white';
  return (
    <ProgressBar {...props} value={minutes} height={height} radius={10} roundAll>
      <View style={styles.label}>
        <Text numberOfLines={1} style={[styles.text, { color }]}>
          {minutes} 分钟
        </Text>
      </View>
    </ProgressBar>
  );
}

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: onPhone(5, 10),
    justifyContent: 'center',
  },
  text: { ...fonts.semibold, fontSize: 11, lineHeight: 15 },
});
