import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';
import { UserPermissions } from '@/foundation/codes/account';
import { UserInfoUtils } from '@/foundation/helpers';
import type { NavBarButton } from '@/platform/navigation/types';
import { getUserProfile } from '@/service/endpoints/user';
import { selectUserInfo } from '@/service/selectors';
import { handleNavBarButtonPress, useNavigatorEvent } from '@/shell/navigation/navigatorEvents';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { icons } from '@/ui/kit/registries/icons';
import { colors, space, text } from '@/ui/kit/theme';
import { ChallengeRecord } from './ChallengeRecord';
import { FriendControl } from './FriendControl';
import { FriendMenu } from './FriendMenu';
import { ProfileHeader } from './ProfileHeader';
import { useFriendship } from './useFriendship';
import { WinRates } from './WinRates';

const menuButton: NavBarButton = {
  id: 'see-more-menu',
  testID: 'see-more-menu',
  label: '更多',
  icon: icons.navbar.threeDots,
  disableIconTint: true,
};

/** The public profile of any user, the viewer's own included. */
export function UserProfile({ userId, jump, navigator }: ScreenProps<'Setting.UserProfile'>) {
  const viewer = useSelector(selectUserInfo);
  const { data, status, reload } = useRequest(
    getUserProfile,
    { userId, expand: 'user_relation', disableLoadingMask: true },
    { reloadOnAppear: true },
  );
  const profile = String(data?.id) === String(userId) ? data : undefined;
  const isOwn = profile !== undefined && profile.id === viewer.id;
  const isFriend = !isOwn && Boolean(profile?.friend);
  const friendship = useFriendship(userId);

  const [showMoreSetting, setShowMoreSetting] = useState(false);
  useEffect(() => {
    navigator.setButtons({ rightButtons: isFriend ? [menuButton] : [] });
    setShowMoreSetting(false);
  }, [navigator, isFriend]);
  useNavigatorEvent(navigator, event =>
    handleNavBarButtonPress(event, menuButton.id, () => setShowMoreSetting(isOpen => !isOpen)),
  );

  if (!profile) {
    return (
      <Loadable status={status} hasData={false} onRetry={reload} empty="没有数据" ground="light" />
    );
  }
  const { userStatistic } = profile;
  return (
    <>
      <ScrollPage style={styles.page} contentContainerStyle={styles.content}>
        <ProfileHeader
          profile={profile}
          onEdit={isOwn ? () => jump('Setting.UserInfo') : undefined}
        >
          {isOwn || viewer.id === undefined ? null : (
            <FriendControl isFriend={isFriend} isBusy={friendship.isBusy} onAdd={friendship.add} />
          )}
        </ProfileHeader>
        {UserInfoUtils.checkUserInfoPermission(viewer, UserPermissions.ForumAdministration) ? (
          <Text selectable style={styles.userId}>{`用户ID: ${profile.id}`}</Text>
        ) : null}
        <WinRates isOwn={isOwn} rates={userStatistic?.userContestStatistic ?? []} />
        <ChallengeRecord
          thisWeek={userStatistic?.thisWeekUserContestChallengeStatistic}
          lastWeek={userStatistic?.lastWeekUserContestChallengeStatistic}
        />
      </ScrollPage>
      {showMoreSetting ? (
        <FriendMenu onClose={() => setShowMoreSetting(false)} onRemove={friendship.remove} />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.light.ground },
  content: { gap: space.s, paddingBottom: space.l },
  userId: { ...text.small, paddingHorizontal: space.l, color: colors.light.quiet },
});
