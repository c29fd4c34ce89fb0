import { memo } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import type { RankingEntryDto } from '@/foundation/records';
import { getSimplifiedNick } from '@/foundation/textWidth';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { QualifyingDays } from '@/ui/kit/contest/labels/QualifyingDays';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, space, text } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { palette } from '../palette';
import { UserAvatar } from './UserAvatar';

type Props = {
  entry: RankingEntryDto;
  isChallengeBoard: boolean;
  onAvatarPress: (userId: number) => void;
  /** Makes the whole row a button. */
  onCompare?: (userId: number) => void;
};

const crownColors: Readonly<Record<number, string | undefined>> = {
  1: palette.gold,
  2: '#f2942b',
  3: '#aa6301',
};

export const RankingRow = memo(function RankingRow({ entry, onCompare, ...props }: Props) {
  const { rankingPosition, userId, nick, score, qualifyingDays = 0 } = entry;
  const crownColor = crownColors[rankingPosition ?? 0];
  const hasBadge = props.isChallengeBoard && qualifyingDays > 0;
  const cells = (
    <>
      <View style={styles.rank}>
        {crownColor ? (
          <Image source={icons.crown} tintColor={crownColor} style={styles.crown} />
        ) : null}
        <Text style={crownColor ? styles.crowned : styles.position}>{rankingPosition}</Text>
      </View>
      <UserAvatar {...entry} onPress={props.onAvatarPress} />
      <Text numberOfLines={1} style={styles.nick}>
        {getSimplifiedNick(nick)}
      </Text>
      {hasBadge ? <QualifyingDays dark days={qualifyingDays} /> : null}
      <Text
        style={[styles.score, { minWidth: ws(hasBadge ? 150 : 170) }, !!crownColor && styles.best]}
      >
        {score}
      </Text>
    </>
  );
  if (!onCompare || userId === undefined) return <View style={styles.row}>{cells}</View>;
  return (
    <Touchable style={styles.row} onPress={() => onCompare(userId)}>
      {cells}
    </Touchable>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    marginHorizontal: space.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.dark.line,
  },
  rank: {
    width: 32,
    height: 22,
    marginRight: space.xs,
    alignItems: 'center',
    justifyContent: 'center',
  },
  crown: { position: 'absolute', width: 27, height: 22 },
  crowned: { ...fonts.numberBold, marginTop: 4, fontSize: 11, color: colors.dark.ground },
  position: { ...text.number, color: colors.dark.quiet },
  nick: { ...text.body, flex: 1, marginHorizontal: space.xs, color: colors.dark.text },
  score: {
    ...fonts.numberBold,
    // Room for the glow, which phones clip at the text's box.
    padding: space.xs,
    fontSize: 19,
    textAlign: 'right',
    color: colors.dark.text,
  },
  best: { fontSize: 23, textShadowColor: '#0ed46e', textShadowRadius: 8 },
});
