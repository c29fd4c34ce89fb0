import { StyleSheet } from 'react-native';
import type { PredictionDto } from '@/foundation/records';
import { SvgIconBox, SvgIcons } from '@/ui/icons';
import { ws } from '@/ui/kit/units';
import { SportsIconAndName } from './SportsIconAndName';
import { StartTimeLabel } from './StartTimeLabel';

type Props = { prediction?: PredictionDto; isWide?: boolean };

/** The league icon and start time in the upper left corner of a light card. */
export function TimeStrip({ prediction, isWide }: Props) {
  return (
    <SvgIconBox
      svgFn={SvgIcons.predictionTimeCounterBg}
      width={ws(isWide ? 340 : 260)}
      height={ws(42)}
      style={styles.strip}
    >
      <SportsIconAndName sportsId={prediction?.sportsId} showName={false} />
      <StartTimeLabel startTime={prediction?.startTime} />
    </SvgIconBox>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', gap: ws(10), paddingLeft: ws(20) },
});
