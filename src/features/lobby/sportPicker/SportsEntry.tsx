import { useCallback, useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { width } from '@/foundation/constants';
import { getEarliestStartTimeForAllSports } from '@/service/apiClientIndex';
import { selectResult } from '@/service/selectors';
import type { ScreenProps } from '@/shell/routes';
import type { RadioButtonItem } from '@/ui/kit/RadioButtonGroup';
import { RetryView } from '@/ui/kit/RetryView';
import { colors, radius, space, TOUCH_TARGET, text } from '@/ui/kit/theme';
import { SportsSectionPicker } from './SportsSectionPicker';
import type { SportButton } from './sections';

/** The first step to a match of two: which league? */
export function SportsEntry({ sportsId, jump }: ScreenProps<'Lobby.SportsEntry'>) {
  const dispatch = useDispatch();
  const { status, payload } = useSelector(selectResult('getEarliestStartTimeForAllSports'));
  const load = useCallback(() => {
    dispatch(getEarliestStartTimeForAllSports());
  }, [dispatch]);
  useEffect(load, [load]);

  const toItem = (button: SportButton): RadioButtonItem<number> => {
    const slates = payload?.gamesGroupings?.[button.value ?? -1];
    const earliestStartTime = slates?.gamesGroupingCount ? slates.earliestStartTime : undefined;
    return { ...button, ...looks, earliestStartTime, disabled: !earliestStartTime };
  };
  const open = ({ value }: RadioButtonItem<number>) => {
    if (value) jump('Lobby.MatchMake', { sportsId: value, isHeadToHead: true });
  };

  // Without the start times no league could be chosen.
  if (status === 'failure') return <RetryView onRetry={load} style={styles.page} />;
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <SportsSectionPicker
        sportsId={sportsId}
        transformButtonFunc={toItem}
        onPressHandler={open}
        style={styles.picker}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.dark.ground },
  content: { paddingVertical: space.m },
  picker: { width },
});

const looks = StyleSheet.create({
  buttonStyle: {
    width: '88%',
    height: TOUCH_TARGET,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.dark.text,
    backgroundColor: 'transparent',
  },
  inactiveBtnStyle: { borderColor: colors.dark.text },
  activeBtnStyle: { borderColor: colors.accent, backgroundColor: 'rgba(0,236,188,0.12)' },
  disabledBtnStyle: { borderColor: colors.dark.line, backgroundColor: 'transparent' },
  textStyle: { ...text.body, letterSpacing: 0, color: colors.accent },
  inactiveTextStyle: { color: colors.dark.text },
  disabledTextStyle: { color: colors.light.quiet },
});
