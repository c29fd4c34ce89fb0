import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { type RootState, selectIsReviewVersion, selectRedDotFlags } from '@/service/selectors';
import type { Jump } from '@/shell/navigation/routes';
import {
  getContactIcon,
  getFriendNotificationIcon,
  getQQIcon,
  getWechatIcon,
  getWeiboIcon,
} from '@/ui/icons/friends';
import { hasPrizeIcon } from '@/ui/icons/offers';
import { colors, space, text } from '@/ui/kit/theme';
import { CountPill } from '../../CountPill';
import { useCommunityFlags } from '../../useCommunityFlags';
import { AVATAR_SIZE } from '../UserRow';
import { MenuRow } from './MenuRow';

const invitations = [
  { title: '微博邀请', getIcon: getWeiboIcon },
  { title: '微信邀请', getIcon: getWechatIcon },
  { title: 'QQ邀请', getIcon: getQQIcon },
];

const selectRequestCount = (state: RootState) =>
  selectRedDotFlags(state).community?.friendRequestCount;

/** The rows above the friends: contacts, invitations and received requests. */
export function FriendsMenu({ jump, hasFriends }: { jump: Jump; hasFriends: boolean }) {
  const requestCount = useSelector(selectRequestCount);
  const shownInvitations = useSelector(selectIsReviewVersion) ? [] : invitations;
  const { clearFlag } = useCommunityFlags();
  const openRequests = () => {
    clearFlag('hasNewFriendRequest');
    jump('Community.FriendsRequest');
  };
  return (
    <>
      <View style={styles.group}>
        <MenuRow
          icon={getContactIcon(AVATAR_SIZE)}
          title="通讯录"
          subtitle="发现通讯录好友"
          isLast={!shownInvitations.length}
          onPress={() => jump('Community.MyContacts')}
        />
        {shownInvitations.map(({ title, getIcon }, index) => (
          <MenuRow
            key={title}
            icon={getIcon(AVATAR_SIZE)}
            title={title}
            isLast={index === invitations.length - 1}
            onPress={() => jump('Setting.ShareDetail')}
          >
            {hasPrizeIcon(61)}
          </MenuRow>
        ))}
      </View>
      <View style={styles.group}>
        <MenuRow
          isLast
          icon={getFriendNotificationIcon(30)}
          title="好友请求"
          onPress={openRequests}
        >
          <CountPill isNew count={requestCount} />
        </MenuRow>
      </View>
      {hasFriends ? (
        <View style={styles.group}>
          <Text role="heading" style={styles.title}>
            我的好友
          </Text>
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  group: {
    marginTop: space.m,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.light.line,
    backgroundColor: colors.light.card,
  },
  title: {
    ...text.small,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    color: colors.light.quiet,
  },
});
