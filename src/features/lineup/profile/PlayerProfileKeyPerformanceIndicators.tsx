import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { getSportsTypeLogo, getTeamLogoCreator } from '@/foundation/appUtils';
import { VictoryStatus } from '@/foundation/codes/contests';
import { PlayerPositionConstants, SportsNameMap } from '@/foundation/codes/sports';
import { isESports } from '@/foundation/contestRules';
import { getESportsKdaFromRecentPlayerMatches } from '@/foundation/esportsGames';
import type { PlayerDto, RecentPlayerMatchDto, StatisticDto } from '@/foundation/records';
import { SvgIcons } from '@/ui/icons';
import { colors } from '@/ui/kit/theme';
import { onPhone } from '@/ui/kit/units';
import { KeyFigure, Value, WinningRate } from './keyFigures';

type Props = { sportsId: number; profilePlayer: PlayerDto };

/** The row of four key figures below the profile's header. */
export const PlayerProfileKeyPerformanceIndicators = memo(
  function PlayerProfileKeyPerformanceIndicators(props: Props) {
    return (
      <View style={styles.row}>
        <Figures {...props} />
      </View>
    );
  },
);

function Figures(props: Props) {
  if (!isESports(props.sportsId)) return <BallSports {...props} />;
  const isTeam = props.profilePlayer.position === PlayerPositionConstants.LOL.Team;
  return isTeam ? <ESportsTeam {...props} /> : <ESportsPlayer {...props} />;
}

/** Formats how many recent matches pass the test, as "3/5". Undefined without match data. */
function ratioOf(
  { recentPlayerMatches: matches }: PlayerDto,
  test: (match: RecentPlayerMatchDto) => unknown,
): string | undefined {
  return matches && `${matches.filter(test).length}/${matches.length}`;
}

const isWon = ({ victory }: RecentPlayerMatchDto) => victory?.id === VictoryStatus.WIN;

function getMinutesPerGame({ games, minutes }: StatisticDto): number | undefined {
  if (games == null || minutes == null) return undefined;
  return games && minutes ? Math.round(minutes / games) : 0;
}

function BallSports({ profilePlayer: player }: Props) {
  const season = player.playerSeasons?.[0]?.statistic ?? {};
  return (
    <>
      <KeyFigure above="本赛季" below="出战">
        <Value color="#146DF0" value={season.games ?? 0} />
      </KeyFigure>
      <KeyFigure above="首发" below="次">
        <Value color="#FC9D00" value={season.started ?? 0} />
      </KeyFigure>
      <KeyFigure above="场均时间" below="分">
        <Value color={colors.hues.teal} value={getMinutesPerGame(season) ?? 0} />
      </KeyFigure>
      <KeyFigure above="近5场" below="首发">
        <Value color="#8728FC" value={ratioOf(player, match => match.started)} />
      </KeyFigure>
    </>
  );
}

function ESportsPlayer({ profilePlayer: player, sportsId }: Props) {
  const { kdaSummary } = getESportsKdaFromRecentPlayerMatches(player.recentPlayerMatches);
  return (
    <>
      <KeyFigure above="近5场" below="出战">
        <Value color="#8728FC" value={ratioOf(player, match => match.games)} />
      </KeyFigure>
      <KeyFigure above="近5场KDA">
        {SvgIcons.kdaTop(35, 13)}
        <Value color={colors.greys.inactive} value={kdaSummary} style={styles.kda} />
        {SvgIcons.kdaBottom(35, 13)}
      </KeyFigure>
      <KeyFigure above="近5场" below="战队获胜">
        <Value color={colors.hues.bronze} value={ratioOf(player, isWon)} />
      </KeyFigure>
      <KeyFigure above="所属战队">
        {player.teamAlias ? (
          <Image
            accessible
            aria-label={player.teamAliasZhCn || player.teamAlias}
            source={getTeamLogoCreator(sportsId)(player.teamAlias)}
            resizeMode="contain"
            style={styles.logo}
          />
        ) : null}
      </KeyFigure>
    </>
  );
}

function ESportsTeam({ profilePlayer: player, sportsId }: Props) {
  const season = player.playerSeasons?.[0];
  const { statistic } = season ?? {};
  const won = ratioOf(player, isWon);
  return (
    <>
      <WinningRate
        caption="场胜率"
        unit="场"
        total={statistic?.matches ?? season?.matches}
        wins={statistic?.matchVictories ?? season?.matchVictories}
      />
      <WinningRate
        caption="局胜率"
        unit="局"
        total={statistic?.games}
        wins={statistic?.teamWinGame}
      />
      {won ? (
        <KeyFigure above="近5场" below="获胜">
          <Value color={colors.hues.bronze} value={won} />
        </KeyFigure>
      ) : (
        <KeyFigure />
      )}
      <KeyFigure below={SportsNameMap[sportsId]}>
        <Image source={getSportsTypeLogo(sportsId)} resizeMode="contain" style={styles.logo} />
      </KeyFigure>
    </>
  );
}

const styles = StyleSheet.create({
  // The negative margin hides the first cell's left border.
  row: { flexDirection: 'row', marginLeft: -1 },
  kda: { fontSize: onPhone(10, 11), lineHeight: 14 },
  logo: { width: 40, height: 40 },
});
