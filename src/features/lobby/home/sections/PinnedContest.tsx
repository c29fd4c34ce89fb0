import { memo } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ContestRewardType } from '@/foundation/constants';
import { isCelebContest, isNoobContest, isSuperstarLineup } from '@/foundation/contestRules';
import { numToThousandth } from '@/foundation/helpers';
import type { ContestDto } from '@/foundation/records';
import { blueTicket, goldCoin } from '@/ui/icons/currency';
import { HomeIcons } from '@/ui/icons/home';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { CelebAvatar } from '@/ui/kit/contest/card/CelebAvatar';
import { homeSports } from '@/ui/kit/contest/tables/sportTables';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, radius, space, text } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { firstPaddingGridMarginLeft, PINNED_ROW_GAP, PINNED_ROW_HEIGHT } from './sizes';

const NEW = 1;
const HOT = 2;

function renderCornerMark({ contestType, notifier }: ContestDto) {
  if (isNoobContest(contestType)) return <Image source={icons.home.tagNoob} style={styles.tag} />;
  if (isSuperstarLineup(contestType)) {
    return <Image source={icons.home.tagSuperstar} style={styles.tag} />;
  }
  if (notifier?.id === NEW) return HomeIcons.newTag();
  return notifier?.id === HOT ? HomeIcons.hot() : null;
}

type Props = { contest: ContestDto; onPress: (contest: ContestDto) => void };

/** The row of a contest that the operator has pinned to the lobby. */
export const PinnedContest = memo(function PinnedContest({ contest, onPress }: Props) {
  const { name, totalPrize = 0, rewardType, celebrityUser } = contest;
  const isCelebrityRoom = isCelebContest(contest.contestType);
  const league = homeSports[contest.sportsId ?? 0];
  const prize = numToThousandth(totalPrize);
  return (
    <Touchable
      aria-label={[league?.title, name, prize].filter(Boolean).join(' ')}
      style={styles.row}
      onPress={() => onPress(contest)}
    >
      {isCelebrityRoom ? (
        <CelebAvatar avatarUrl={celebrityUser?.avatarUrl} />
      ) : (
        <Image source={league?.titlePng} style={styles.league} />
      )}
      <View style={styles.middle}>
        {isCelebrityRoom ? (
          <Image source={icons.lobby['celeb-banner-tag']} style={styles.banner} />
        ) : null}
        <Text numberOfLines={isCelebrityRoom ? 1 : 2} style={styles.name}>
          {name}
        </Text>
      </View>
      <Text style={styles.prize}>{prize}</Text>
      {rewardType?.id === ContestRewardType.GoldCoin ? goldCoin({}) : blueTicket({})}
      <View style={styles.corner}>{renderCornerMark(contest)}</View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: PINNED_ROW_HEIGHT - PINNED_ROW_GAP,
    marginBottom: PINNED_ROW_GAP,
    marginHorizontal: firstPaddingGridMarginLeft,
    paddingHorizontal: space.m,
    overflow: 'hidden',
    borderRadius: radius.m,
    backgroundColor: 'rgba(13,15,22,0.72)',
  },
  league: { width: ws(60), height: ws(60), resizeMode: 'contain' },
  middle: { flex: 1, marginHorizontal: space.m, rowGap: 3 },
  banner: { width: 56, height: 15, resizeMode: 'contain' },
  name: { ...text.body, color: colors.dark.text },
  prize: { ...fonts.numberBold, marginRight: 5, fontSize: 19, color: colors.dark.text },
  corner: { position: 'absolute', top: 4, right: 6 },
  tag: { width: 36, height: 15, resizeMode: 'contain' },
});
