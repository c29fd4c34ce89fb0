import { Image, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { CustomizeType } from '@/foundation/constants';
import { isCelebContest } from '@/foundation/contestRules';
import { getSimplifiedName } from '@/foundation/helpers';
import type { ContestDto, UserContestDto } from '@/foundation/records';
import { colors, fonts } from '../../theme';
import { ws } from '../../units';
import { CelebAvatar } from '../card/CelebAvatar';
import { findHeadToHeadOpponent, type OpenProfile, renderHeadToHead } from '../card/headToHead';

/** The creator of a user-made contest. Null for the operator's contests. */
export function renderCreatedByUser(contest?: ContestDto, longestNick = 10) {
  const kind = contest?.customizeType?.id;
  if (kind !== CustomizeType.CustomPublic && kind !== CustomizeType.CustomPrivate) return null;
  const { avatarUrl, nick } = contest?.createdByUser ?? {};
  if (!avatarUrl && !nick) return null;
  return (
    <View style={styles.creator}>
      {avatarUrl ? <Image source={{ uri: avatarUrl }} style={styles.creatorAvatar} /> : null}
      {nick ? (
        <>
          <Text numberOfLines={1} style={styles.creatorNick}>
            {getSimplifiedName(nick, longestNick)}
          </Text>
          <Text style={styles.created}>创建</Text>
        </>
      ) : null}
    </View>
  );
}

type ContestLabelOptions = {
  item: UserContestDto;
  userId?: number;
  signedInUserAvatarUrl?: string | null;
  textOverrideStyle?: StyleProp<TextStyle>;
  jump?: OpenProfile;
};

/** The label of a live or completed contest: both avatars for a duel, otherwise the title. */
export function renderContestLabel({ item, userId, jump, ...options }: ContestLabelOptions) {
  const { contest = {} } = item;
  const { celebrityUser, title } = contest;
  const isCelebrityRoom = isCelebContest(contest.contestType);
  if (isCelebrityRoom && userId !== undefined && userId === celebrityUser?.id) {
    return (
      <View style={styles.ownRoom}>
        <CelebAvatar avatarUrl={celebrityUser.avatarUrl} />
        <Text numberOfLines={1} style={[styles.title, styles.ownTitle, options.textOverrideStyle]}>
          {title}
        </Text>
      </View>
    );
  }
  const opponent = isCelebrityRoom
    ? { opponentUserId: celebrityUser?.id, opponentAvatarUrl: celebrityUser?.avatarUrl }
    : findHeadToHeadOpponent(item, userId);
  if (isCelebrityRoom || (opponent.opponentUserId && opponent.opponentAvatarUrl)) {
    return (
      <View style={styles.sides}>
        {renderHeadToHead({
          widthScaleAmount: 55,
          userAvatarUrl: options.signedInUserAvatarUrl,
          ...opponent,
          style: styles.below,
          jump,
          isCelebrityRoom,
        })}
      </View>
    );
  }
  return (
    <Text numberOfLines={2} style={[styles.title, styles.below, options.textOverrideStyle]}>
      {title}
    </Text>
  );
}

const styles = StyleSheet.create({
  creator: { flexDirection: 'row', alignItems: 'center' },
  creatorAvatar: { width: ws(40), height: ws(40), borderRadius: ws(19) },
  creatorNick: {
    ...fonts.regular,
    flexShrink: 1,
    marginLeft: 5,
    fontSize: 11,
    letterSpacing: 2,
    color: colors.light.quiet,
  },
  created: {
    ...fonts.semibold,
    paddingLeft: 3,
    fontSize: 11,
    letterSpacing: 2.2,
    color: colors.light.quiet,
  },
  ownRoom: { flexDirection: 'row', alignItems: 'center', marginTop: 5 },
  ownTitle: { flex: 1, marginLeft: 5 },
  sides: { flexDirection: 'row' },
  below: { marginTop: 5 },
  title: { fontSize: 13, color: 'white' },
});
