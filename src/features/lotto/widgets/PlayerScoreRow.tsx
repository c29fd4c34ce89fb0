import { StyleSheet, Text, View } from 'react-native';
import { CHINESE_DASH } from '@/foundation/appConstants';
import { numToThousandth } from '@/foundation/helpers';
import { getPlayerNameFromPlayerGame } from '@/foundation/playerDisplay';
import type { LineupPositionDto } from '@/foundation/records';
import { fonts, space } from '@/ui/kit/theme';
import { hs, onPhone, ws } from '@/ui/kit/units';
import { lottoColors, lottoText } from '../look';
import { PlayerPhoto } from './PlayerPhoto';
import { PositionBadge } from './PositionBadge';

export function PlayerScoreRow({ slot }: { slot: LineupPositionDto }) {
  const { salary, fantasyPoints } = slot.playerGame?.data ?? {};
  return (
    <View role="listitem" style={styles.row}>
      <PositionBadge sportsPosition={slot.sportsPosition} />
      <PlayerPhoto slot={slot} diameter={ws(90)} />
      <Text numberOfLines={1} style={styles.name}>
        {getPlayerNameFromPlayerGame(slot.playerGame?.data)}
      </Text>
      <View style={styles.column}>
        <Text style={styles.label}>身价</Text>
        <Text style={styles.figure}>
          {salary === undefined ? CHINESE_DASH : `$${numToThousandth(salary)}`}
        </Text>
      </View>
      <View style={styles.column}>
        <Text style={styles.label}>范特西评分</Text>
        <Text style={[styles.figure, styles.score]}>{fantasyPoints ?? CHINESE_DASH}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    height: hs(119),
    marginTop: 1,
    paddingHorizontal: space.m,
    backgroundColor: lottoColors.band,
  },
  name: { ...lottoText.body, flex: 1 },
  column: { minWidth: ws(110), alignItems: 'center' },
  label: { ...lottoText.small, fontSize: 11, color: lottoColors.quiet },
  figure: { ...fonts.numberBold, fontSize: onPhone(12, 16), color: lottoColors.text },
  score: { color: lottoColors.score },
});
