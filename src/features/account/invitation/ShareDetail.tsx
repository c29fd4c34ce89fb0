import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { copyToClipboard } from '@/foundation/appUtils';
import { CHINESE_DASH, GENERAL_STATUS_BAR_HEIGHT, NAVBAR_HEIGHT } from '@/foundation/constants';
import type { ActivityDto } from '@/foundation/records';
import { getShareInfo } from '@/service/endpoints/user';
import { selectUserInfo } from '@/service/selectors';
import { toggleModal } from '@/service/state/commonUI';
import { InviteSheet } from '@/shell/modals/invitation/InviteSheet';
import { ShareDetailActionButton } from '@/shell/modals/invitation/ShareDetailActionButton';
import { ShareDetailBorderInfo } from '@/shell/modals/invitation/ShareDetailBorderInfo';
import { ShareDetailHeader } from '@/shell/modals/invitation/ShareDetailHeader';
import { DialogType, fullDialogId } from '@/shell/modals/modalTypes';
import { NavBar } from '@/shell/navigation/navBars';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { Refresh } from '@/ui/kit/list/Refresh';
import { ImageBackground } from '@/ui/kit/pictures/ImageBackground';
import { icons } from '@/ui/kit/registries/icons';
import { colors, space } from '@/ui/kit/theme';
import { InviteCodeBox } from './InviteCodeBox';

const SHEET = 'shareDetail';

/** The invitation page: the reward, the user's invite code and the share button. */
export function ShareDetail(props: ScreenProps<'Setting.ShareDetail'>) {
  const { jump, navigator, toggleErrorInfo } = props;
  const dispatch = useDispatch();
  const { inviteCode } = useSelector(selectUserInfo);
  // The rules, the record and the reward dialog read the same response from the store.
  const { data: info, status, refresh } = useRequest(getShareInfo, {}, { keepResult: true });
  const activity = info?.shareInviteActivity;
  const openSheet = () => dispatch(toggleModal(fullDialogId(DialogType.Sharing, SHEET)));

  return (
    <ImageBackground
      source={icons.settings.invite.background}
      resizeMode="stretch"
      style={styles.page}
    >
      <ScrollPage
        contentContainerStyle={styles.content}
        refreshControl={
          <Refresh
            refreshing={status === 'refreshing'}
            tintColor={colors.dark.text}
            onRefresh={refresh}
          />
        }
      >
        <ShareDetailHeader shareActivityName={activity?.activityRewards?.[0]?.name} />
        <ShareDetailBorderInfo info={`每个账号最高可获得${getMaxReward(activity)}元`} />
        <InviteCodeBox
          inviteCode={inviteCode}
          info={info}
          onCopy={() => copyToClipboard(inviteCode, toggleErrorInfo)}
          onRecord={() => jump('Setting.ShareRecord')}
          onRules={() => jump('Setting.ShareRule')}
        />
        <ShareDetailActionButton
          shareButtonText={activity?.name || '立即分享'}
          onPressHandler={openSheet}
        />
      </ScrollPage>
      <NavBar navigator={navigator} style={styles.bar} />
      <InviteSheet subType={SHEET} activity={activity} />
    </ImageBackground>
  );
}

function getMaxReward({ activityRuleLimits, activityRewards }: ActivityDto = {}) {
  const limit = Number.parseInt(String(activityRuleLimits?.[0]?.ruleLimit), 10);
  const max = limit * Number(activityRewards?.[0]?.rewardAmount);
  // Amounts can have decimals, and 3 × 0.1 must not read 0.30000000000000004.
  return Number.isNaN(max) ? CHINESE_DASH : Number(max.toFixed(2));
}

/** Keeps the picture's headline clear of a camera cut-out. */
const TOP = Math.max(NAVBAR_HEIGHT / 3, GENERAL_STATUS_BAR_HEIGHT);

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%', height: '100%' },
  content: { alignItems: 'center', paddingTop: TOP, paddingBottom: space.l },
  // The bar is only as wide as its arrow, so that it doesn't block scrolling beside it.
  bar: { position: 'absolute', top: 0, left: 0, backgroundColor: 'transparent' },
});
