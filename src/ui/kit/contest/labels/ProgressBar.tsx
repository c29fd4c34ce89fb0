import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ws } from '../units';

type Props = {
  value: number;
  maximum: number;
  fillColor?: string;
  trackColor?: string;
  /** In units of the design sheet. */
  width: number;
  height: number;
  /** Grows from the right, for the opponent's side. */
  rightToLeft?: boolean;
  radius?: number;
  /** Otherwise only the end towards which the bar grows is round. */
  roundAll?: boolean;
  /** After the fill, inside the track. */
  children?: ReactNode;
};

/** How much of something is there: of the minutes that are left to play, say. */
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
