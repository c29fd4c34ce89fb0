import {
  Image,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { isDuel } from '@/foundation/contestRules';
import type { UserContestDto } from '@/foundation/records';
import { RoundPicture } from '../../pictures/RoundPicture';
import { icons } from '../../registries/icons';
import { colors, fonts } from '../../theme';
import { ws } from '../../units';
import { CelebAvatar } from './CelebAvatar';

/** Opens a user's profile. A screen's `jump` fits this type. */
export type OpenProfile = (route: 'Setting.UserProfile', parameters: { userId: number }) => unknown;

/** A user's avatar. With `userId` and `jump` it links to the profile. */
export function renderAvatar(
  diameter: number,
  avatarUrl?: string | null,
  userId?: number | null,
  jump?: OpenProfile,
  isCelebrity = false,
) {
  const picture = isCelebrity ? (
    <CelebAvatar avatarUrl={avatarUrl ?? undefined} diameter={diameter} />
  ) : (
    <RoundPicture url={avatarUrl} diameter={diameter} />
  );
  if (!userId || !jump) return picture;
  return (
    <Pressable
      role="link"
      aria-label="用户主页"
      onPress={() => jump('Setting.UserProfile', { userId })}
    >
      {picture}
    </Pressable>
  );
}

const circle = (diameter: number) => ({
  width: diameter,
  height: diameter,
  borderRadius: diameter / 2,
});

/** The silhouette for a user without an avatar. */
export const renderPlaceholder = (diameter: number) => (
  <View style={[styles.disc, circle(diameter)]}>
    <Image
      source={icons.userProfile}
      style={[styles.person, { width: diameter / 2, height: diameter / 2 }]}
    />
  </View>
);

/** The question mark for an opponent who hasn't been matched yet. */
export const renderUnknown = (diameter: number, withAccent = false) => (
  <View style={[styles.disc, circle(diameter), withAccent && styles.accentDisc]}>
    <Text style={[styles.mark, { fontSize: diameter / 2 }, withAccent && styles.accentMark]}>
      ?
    </Text>
  </View>
);

type HeadToHeadOptions = {
  /** The diameter of the avatars, in design units. */
  widthScaleAmount: number;
  userAvatarUrl?: string | null;
  opponentUserId?: number | null;
  opponentAvatarUrl?: string | null;
  style?: StyleProp<ViewStyle>;
  /** Highlights the question mark of a missing opponent. */
  withAccent?: boolean;
  jump?: OpenProfile;
  isCelebrityRoom?: boolean;
};

/** The avatars of the user and the opponent, with "VS" between them. */
export function renderHeadToHead(options: HeadToHeadOptions) {
  const { userAvatarUrl, opponentAvatarUrl, opponentUserId, jump, isCelebrityRoom } = options;
  const diameter = ws(options.widthScaleAmount);
  const width = (2 / 3) * diameter;
  const versus = { width, height: width / VERSUS_ASPECT, marginHorizontal: diameter / 5 };
  return (
    <View style={[styles.row, options.style]}>
      {userAvatarUrl == null ? renderPlaceholder(diameter) : renderAvatar(diameter, userAvatarUrl)}
      <Image source={icons.vsIcon} style={[styles.versus, versus]} />
      {opponentAvatarUrl == null
        ? renderUnknown(diameter, options.withAccent)
        : renderAvatar(diameter, opponentAvatarUrl, opponentUserId, jump, isCelebrityRoom)}
    </View>
  );
}

type Opponent = { opponentUserId?: number; opponentAvatarUrl?: string };

/** The user's opponent in a two-player contest. Empty for any other contest. */
export function findHeadToHeadOpponent(
  { contest, opponents }: UserContestDto,
  userId?: number,
): Opponent {
  if (!isDuel(contest)) return {};
  const isFirst = opponents?.findIndex(entry => entry.userId === userId) === 0;
  const opponent = opponents?.[isFirst ? 1 : 0]?.user;
  return { opponentUserId: opponent?.id, opponentAvatarUrl: opponent?.avatarUrl };
}

const VERSUS_ASPECT = 174 / 108;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  disc: {
    borderWidth: 1,
    borderColor: '#393f5a',
    backgroundColor: '#1b1f2c',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  accentDisc: { borderColor: colors.accent },
  person: { resizeMode: 'contain', tintColor: '#393f5a' },
  mark: { ...fonts.semibold, color: '#393f5a' },
  accentMark: { color: colors.dark.text },
  versus: { resizeMode: 'contain', tintColor: colors.white },
});
