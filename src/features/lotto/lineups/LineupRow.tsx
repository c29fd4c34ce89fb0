import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { numToThousandth } from '@/foundation/helpers';
import { getPosition } from '@/foundation/playerDisplay';
import type { UserLineupDto } from '@/foundation/records';
import { winLotto } from '@/ui/icons/marks';
import { fonts, space, text } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { lightColors, lottoColors } from '../look';
import { getSalaryAndFantasyPoints, listSlots } from '../period';
import { PlayerPhoto } from '../widgets/PlayerPhoto';

const HEIGHT = ws(204);
const GAP = ws(16);
export const LINEUP_ROW_LENGTH = HEIGHT + GAP;

type Props = { lineup: UserLineupDto; hasWon: boolean };

/** One of the user's lineups. A sum of 0 is shown as "?", because no player has scored yet. */
export function LineupRow({ lineup: { lineupPositions }, hasWon }: Props) {
  const [salary, fantasyPoints] = getSalaryAndFantasyPoints(lineupPositions);
  return (
    <View role="listitem" style={styles.row}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.slots}
      >
        {listSlots(lineupPositions).map((slot, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the slots of a lineup never move
          <View key={index} style={styles.slot}>
            <Text style={styles.position}>{getPosition(slot.sportsPosition)}</Text>
            <PlayerPhoto slot={slot} diameter={ws(78)} style={styles.photo} />
          </View>
        ))}
      </ScrollView>
      <View style={styles.sums}>
        <Text style={styles.label}>
          {'工资:\u00a0'}
          <Text style={styles.figure}>{salary > 0 ? `$${numToThousandth(salary)}` : '?'}</Text>
        </Text>
        <Text style={styles.label}>
          {'范特西评分:\u00a0'}
          <Text style={[styles.figure, styles.score]}>
            {fantasyPoints > 0 ? fantasyPoints : '?'}
          </Text>
        </Text>
      </View>
      {hasWon ? (
        <View accessible role="img" aria-label="中奖" style={styles.winMark}>
          {winLotto()}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: HEIGHT, marginBottom: GAP, backgroundColor: lightColors.row },
  slots: { alignItems: 'center', gap: ws(40), paddingHorizontal: ws(30) },
  slot: { alignItems: 'center' },
  position: { ...text.small, color: lightColors.quiet },
  photo: { borderWidth: StyleSheet.hairlineWidth, borderColor: lightColors.line },
  sums: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xl,
    height: ws(58),
    paddingHorizontal: ws(30),
    borderTopWidth: 1,
    borderTopColor: lightColors.divider,
  },
  label: { ...fonts.regular, fontSize: 10, color: lightColors.quiet },
  figure: { ...fonts.semibold, fontSize: 12, color: lightColors.strong },
  score: { color: lottoColors.score },
  winMark: {
    position: 'absolute',
    right: 0,
    bottom: ws(14),
    width: ws(82),
    height: ws(82),
    justifyContent: 'flex-end',
  },
});
