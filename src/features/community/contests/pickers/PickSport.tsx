/*
 * Loads the earliest start times of the leagues and shows a picker decorated with them. A choice
 * is kept here for highlighting and handed to `onSetupRoomPress` together with the payout settings
 * from the same response. The next step thus needs no request of its own for those settings.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SportsSectionPicker, withStartTimes } from '@/features/lobby';
import { getEarliestStartTimeForAllSports } from '@/service/endpoints/community';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { RetryView } from '@/ui/kit/feedback/RetryView';
import type { RadioButtonItem } from '@/ui/kit/forms/RadioButtonGroup';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { colors, space, text } from '@/ui/kit/theme';

type Transform = ComponentProps<typeof SportsSectionPicker>['transformButtonFunc'];

/** Chooses the league of a user's own contest, among those that have games to play. */
export function PickSport({ onSetupRoomPress }: ScreenProps<'Community.PickSport'>) {
  // The picker is drawn even before the response arrives; until then the payout settings are
  // undefined, and the callback has to accept that.
  const { data, status, reload } = useRequest(getEarliestStartTimeForAllSports, {});
  const [sportsId, setSportsId] = useState<number>();

  const choose = ({ value }: RadioButtonItem<number>) => {
    // An empty value, such as undefined or 0, is neither stored nor passed on.
    if (!value) return;
    setSportsId(value);
    onSetupRoomPress?.(
      value,
      data?.supportedPayoutRewardTypes,
      data?.customizeContestPayoutPercentageMap,
    );
  };
  // `buttonStyles` is spread last, so its keys replace any of the same name that `withStartTimes`
  // returns.
  const transform: Transform = button => ({
    ...withStartTimes(data?.gamesGroupings)(button),
    ...buttonStyles,
  });

  // The retry view replaces the page only when there is nothing to show; a failure that leaves
  // earlier data in place keeps the picker.
  if (!data && status === 'failure') return <RetryView ground="light" onRetry={reload} />;
  return (
    <ScrollPage contentContainerStyle={styles.content}>
      <SportsSectionPicker
        // The picker reads `sportsId` only on mount, so a new selection remounts it.
        key={sportsId}
        isDarkTitle
        sportsId={sportsId}
        sectionContainerStyle={styles.section}
        transformButtonFunc={transform}
        onPressHandler={choose}
      />
    </ScrollPage>
  );
}

/**
 * The keys are style props of the picker's buttons, so they can't be renamed freely here.
 */
const buttonStyles = StyleSheet.create({
  inactiveBtnStyle: { borderColor: colors.action },
  activeBtnStyle: { borderColor: colors.action, backgroundColor: 'rgba(42,110,255,0.08)' },
  disabledBtnStyle: { borderColor: colors.light.line, backgroundColor: colors.light.ground },
  textStyle: { ...text.body, letterSpacing: 0, color: colors.action },
  inactiveTextStyle: { color: colors.action },
  disabledTextStyle: { color: colors.disabled },
});

const styles = StyleSheet.create({
  content: { paddingVertical: space.s },
  section: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.light.line },
});
