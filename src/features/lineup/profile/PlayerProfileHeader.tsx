import { memo } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { PlayerPositionConstants } from '@/foundation/codes/sports';
import { width } from '@/foundation/constants';
import { isESports } from '@/foundation/contestRules';
import { getStringLength, numToThousandth } from '@/foundation/helpers';
import type { PlayerDto } from '@/foundation/records';
import { LineChart } from '@/ui/kit/charts/LineChart';
import { colors, fonts } from '@/ui/kit/theme';
import { onPhone } from '@/ui/kit/units';
import { PositionBadge } from './PositionBadge';

type Props = {
  sportsId: number;
  profilePlayer: PlayerDto;
  hideSalary?: boolean;
  /** The player's salary in the contest from which the profile was opened. */
  salary?: number;
};

/** The profile's header: name, team, recent form, salary and photo. */
export const PlayerProfileHeader = memo(function PlayerProfileHeader(props: Props) {
  const { sportsId, profilePlayer: player, hideSalary } = props;
  const salary = props.salary || player.playerSalaries?.[0]?.currentSalary;
  const name = getName(player, sportsId) ?? '';
  return (
    <View style={styles.row}>
      <View style={styles.details}>
        <View style={styles.line}>
          <PositionBadge sportsId={sportsId} position={player.position} />
          <Text
            selectable
            numberOfLines={1}
            style={[styles.name, getStringLength(name) > LONG_NAME && styles.longName]}
          >
            {name}
          </Text>
        </View>
        <Text numberOfLines={1} style={styles.team}>
          {player.teamAliasZhCn || player.teamAlias}
          {player.jersey == null || player.jersey === '' ? null : `  # ${player.jersey}`}
        </Text>
        <View style={styles.line}>
          <Form player={player} />
          <View style={styles.salaryBox}>
            {!hideSalary && typeof salary === 'number' ? (
              <Text style={styles.salary}>$ {numToThousandth(salary)}</Text>
            ) : null}
          </View>
        </View>
      </View>
      {player.photoUrl ? (
        <Image source={{ uri: player.photoUrl }} resizeMode="contain" style={styles.photo} />
      ) : (
        <View style={styles.photo} />
      )}
    </View>
  );
});

/** Longer names get a smaller font. A Chinese character counts as 2. */
const LONG_NAME = onPhone(14, 18);

function getName(player: PlayerDto, sportsId: number): string | undefined {
  if (!isESports(sportsId)) return player.displayName;
  return player.position === PlayerPositionConstants.LOL.Team
    ? player.nameZhCn || player.name || player.displayName
    : player.customName;
}

function Form({ player }: { player: PlayerDto }) {
  const chart = player._xformedRecentPlayerMatches;
  const average = player.playerSeasons?.[0]?.fantasyPointsPerGame;
  return (
    <View>
      <View style={styles.chart}>
        {chart ? (
          <LineChart
            width={CHART.width}
            height={CHART.height}
            padding={3}
            values={chart.recentMatchesFantasyPoints}
            dataDomainY={chart.dataDomainY}
            xAxisLineValue={chart.nonZeroFFPG}
            xAxisLineColor={PALE}
            backgroundColor="white"
          />
        ) : null}
      </View>
      <Text style={styles.average}>
        场均: {typeof average === 'number' ? average.toFixed(2) : ' - '}
      </Text>
    </View>
  );
}

const PALE = '#C7CBD6';
const CHART = { width: onPhone(90, 105), height: 30 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4, paddingHorizontal: 22, paddingBottom: 4 },
  details: { flex: 1, justifyContent: 'flex-end', gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center' },
  name: { ...fonts.medium, flexShrink: 1, fontSize: 20, lineHeight: 28, color: 'black' },
  longName: { fontSize: 16 },
  team: { ...fonts.regular, fontSize: 14, lineHeight: 20, color: colors.light.quiet },
  chart: CHART,
  average: { ...fonts.regular, fontSize: 12, lineHeight: 17, color: colors.light.quiet },
  salaryBox: { flex: 1, alignItems: 'center' },
  salary: { ...fonts.numberBold, fontSize: 20, color: colors.hues.win },
  photo: { width: width / 3.75, height: 120 },
});
