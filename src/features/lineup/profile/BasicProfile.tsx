/*
 * Shows a card with a player's team and personal data. Which rows appear depends on two separate
 * tests: whether the sport is an e-sport, and whether the entry is a LOL team instead of a person.
 * A team in e-sports shows only its logo and name, an e-sports player adds position, birthday,
 * weight and height, and players of other sports also get a number.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { getTeamLogoCreator } from '@/foundation/appUtils';
import { PlayerPositionConstants } from '@/foundation/codes/sports';
import { isESports } from '@/foundation/contestRules';
import { createDate } from '@/foundation/dates';
import { getPlayerHeight, getPlayerWeight } from '@/foundation/playerDisplay';
import type { PlayerDto } from '@/foundation/records';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { colors, fonts, space } from '@/ui/kit/theme';

type Props = { sportsId: number; player: PlayerDto };

/**
 * The Chinese name is preferred for each position, and an empty one falls back like a missing one.
 * Filtering before the join avoids a stray slash: 'PG' and 'SG' give 'PG / SG', while 'PG' alone
 * stays 'PG'.
 */
const getPositions = (player: PlayerDto): string =>
  [player.positionZhCn || player.position, player.secondaryPositionZhCn || player.secondaryPosition]
    .filter(Boolean)
    .join(' / ');

/** The profile's basic data: team, position, birthday, weight, height and number. */
export function BasicProfile({ sportsId, player }: Props) {
  const { teamAlias, birthDate, jersey = '' } = player;
  // The position is compared only in e-sports, so in other sports an equal position code can't
  // hide the personal rows.
  const isPerson = !isESports(sportsId) || player.position !== PlayerPositionConstants.LOL.Team;
  // A weight or height that comes back empty or zero is shown as '--', with its unit kept. The
  // logo needs the original `teamAlias`, whereas the text prefers the Chinese one.
  return (
    <ScrollPage>
      <View style={styles.card}>
        <View style={styles.row}>
          {teamAlias ? (
            <Image
              source={getTeamLogoCreator(sportsId)(teamAlias)}
              resizeMode="contain"
              style={styles.logo}
            />
          ) : null}
          <Text numberOfLines={1} style={styles.team}>
            {player.teamAliasZhCn || teamAlias}
          </Text>
        </View>
        {isPerson ? (
          <>
            <View style={styles.row}>
              <Text style={styles.fact}>位置：{getPositions(player)} </Text>
              <Text style={styles.fact}>
                生日：{birthDate ? createDate(birthDate, 'YYYY.MM.DD') : '暂无'}
              </Text>
            </View>
            <View style={styles.row}>
              <Text style={styles.fact}>
                体重：{getPlayerWeight(player.weight, sportsId) || '--'}Kg
              </Text>
              <Text style={styles.fact}>
                身高：{getPlayerHeight(player.height, sportsId) || '--'}cm
              </Text>
            </View>
          </>
        ) : null}
        {isESports(sportsId) ? null : (
          <View style={styles.row}>
            <Text style={styles.fact}>号码：{jersey}</Text>
          </View>
        )}
      </View>
    </ScrollPage>
  );
}

/**
 * Equal flex puts two facts in halves of a row. The team name may shrink, so a long one is cut off
 * beside the logo instead of overflowing the card.
 */
const styles = StyleSheet.create({
  card: {
    margin: 15,
    padding: space.l,
    gap: space.l,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: colors.light.line,
    backgroundColor: 'white',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  logo: { width: 42, height: 42 },
  team: {
    ...fonts.medium,
    flexShrink: 1,
    fontSize: 20,
    lineHeight: 28,
    letterSpacing: 3,
    color: colors.light.text,
  },
  fact: { ...fonts.regular, flex: 1, fontSize: 14, lineHeight: 20, color: colors.light.text },
});
