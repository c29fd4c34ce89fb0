import { ScrollView, StyleSheet } from 'react-native';
import { height, NAVBAR_HEIGHT } from '@/foundation/constants';
import { colors, radius, space, TOUCH_TARGET, text } from '@/ui/kit/theme';
import { SportsSectionPicker } from '../sportPicker/SportsSectionPicker';

type Groupings = Readonly<
  Record<string, { gamesGroupingCount?: number; earliestStartTime?: string } | undefined>
>;

/** When a league's next games begin. One without games to play has no time. */
function getEarliestStartTime(groupings?: Groupings, sportsId?: number) {
  const slates = groupings?.[sportsId ?? -1];
  return slates?.gamesGroupingCount ? slates.earliestStartTime : undefined;
}

type Props = { sportsId: number; groupings?: Groupings; onSelect: (sportsId?: number) => void };

/** The leagues to change to. */
export const LeagueSection = ({ sportsId, groupings, onSelect }: Props) => (
  <ScrollView
    style={styles.section}
    contentContainerStyle={styles.content}
    alwaysBounceVertical={false}
  >
    <SportsSectionPicker
      autoChangeSequence
      sportsId={sportsId}
      transformButtonFunc={button => {
        const earliestStartTime = getEarliestStartTime(groupings, button.value);
        return { ...button, ...looks, earliestStartTime, disabled: !earliestStartTime };
      }}
      onPressHandler={({ value }) => onSelect(value)}
    />
  </ScrollView>
);

const styles = StyleSheet.create({
  section: { flexGrow: 0, maxHeight: height - NAVBAR_HEIGHT - 60 },
  content: { paddingTop: space.l },
});

const looks = StyleSheet.create({
  buttonStyle: {
    width: '88%',
    height: TOUCH_TARGET,
    borderWidth: 1,
    borderRadius: radius.m,
    backgroundColor: 'transparent',
  },
  inactiveBtnStyle: { borderColor: colors.dark.text },
  activeBtnStyle: { borderColor: colors.accent, backgroundColor: 'rgba(0,236,188,0.12)' },
  disabledBtnStyle: { borderColor: colors.dark.line, backgroundColor: 'transparent' },
  textStyle: { ...text.body, letterSpacing: 0, color: colors.accent },
  inactiveTextStyle: { color: colors.dark.text },
  disabledTextStyle: { color: colors.light.quiet },
});
