import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ws } from '../../units';

type Props = {
  value: number;
  maximum: number;
  fillColor?: string;
  trackColor?: string;
  /** In design units. */
  width: number;
  height: number;
  /** Grows from the right, for the opponent's side. */
  rightToLeft?: boolean;
  radius?: number;
  /** Rounds both ends. By default only the end that the bar grows towards is round. */
  roundAll?: boolean;
  /** Rendered inside the track, after the fill. */
  children?: ReactNode;
};

/** A horizontal bar filled to `value / maximum`. */
export function ProgressBar({ value, maximum, rightToLeft, radius = 13, ...props }: Props) {
  const width = ws(props.width);
  const share = maximum > 0 ? Math.min(Math.max(value / maximum, 0), 1) : 0;
  const left = props.roundAll || rightToLeft ? radius : 0;
  const right = props.roundAll || !rightToLeft ? radius : 0;
  const shape = {
    height: props.height,
    borderTopLeftRadius: left,
    borderBottomLeftRadius: left,
    borderTopRightRadius: right,
    borderBottomRightRadius: right,
  };
  return (
    <View
      accessible
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={Math.max(maximum, 0)}
      aria-valuenow={value}
      style={[
        styles.track,
        rightToLeft && styles.atEnd,
        shape,
        { width, backgroundColor: props.trackColor },
      ]}
    >
      <View style={[shape, { width: share * width, backgroundColor: props.fillColor }]} />
      {props.children}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { flexDirection: 'row', justifyContent: 'flex-start', overflow: 'hidden' },
  atEnd: { justifyContent: 'flex-end' },
});
