import { StyleSheet, Text } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AnalyticsInstance } from '@/foundation/startup';
import { selectAds } from '@/service/selectors';
import { Button } from '@/ui/kit/buttons/Button';
import { SubmitFooter } from '@/ui/kit/buttons/SubmitFooter';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, fonts, radius } from '@/ui/kit/theme';
import { isRewardVideoOffered, showRewardVideo } from '../rewardVideo';
import type { ContestInfoFooterContext } from './context';
import { getFooterState } from './footerState';
import { ReuseButton } from './ReuseButton';

type Props = ContestInfoFooterContext & {
  status?: number;
  entryFee?: number;
  disableReuseButton: boolean;
  /** Whether a free contest may offer a rewarded video. */
  offersVideos: boolean;
};

/** The entry buttons: reuse a saved lineup, or build a new one. */
export function InfoFooter(props: Props) {
  const { joinedTimes, totalAvailableTimes } = props;
  const dispatch = useDispatch();
  const ads = useSelector(selectAds);
  const state = getFooterState({
    ...props,
    hasNoLineups: props.disableReuseButton,
    isVideoOffered: props.offersVideos && isRewardVideoOffered(ads),
  });
  const reuse = () => {
    AnalyticsInstance.trackEvent('ReuseLineup', 'startReuseLineup');
    props.onEnterReuseLineupPress?.(joinedTimes, totalAvailableTimes);
  };

  return (
    <SubmitFooter>
      <ReuseButton disabled={!state.canReuse} onPress={reuse} />
      {state.kind === 'video' ? (
        <Touchable style={[styles.video, styles.edge]} onPress={() => dispatch(showRewardVideo())}>
          <Text style={styles.videoText}>观看广告视频</Text>
          <Text style={styles.videoText}>免费参加比赛</Text>
        </Touchable>
      ) : (
        <Button
          disabled={state.kind === 'closed'}
          style={styles.edge}
          disabledStyle={styles.edge}
          onPress={() => props.onEnterSetLineupPress(joinedTimes, totalAvailableTimes)}
        >
          {state.stateText ?? '创建阵容'}
        </Button>
      )}
    </SubmitFooter>
  );
}

const styles = StyleSheet.create({
  // Matches the outlined button's border, so that both buttons get the same width.
  edge: { borderWidth: 1, borderColor: 'transparent' },
  video: {
    flex: 1,
    height: 54,
    marginHorizontal: 6,
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.s,
    backgroundColor: colors.action,
  },
  videoText: { ...fonts.medium, fontSize: 13, lineHeight: 19, color: colors.onAction },
});
