import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  LeagueNameMap,
  SportsGroupNameMap,
  SportsIdMap,
  SportsIdToGroupMap,
} from '@/foundation/codes/sports';
import { GENERAL_STATUS_BAR_HEIGHT, IsAndroid, IsLargePhone, width } from '@/foundation/constants';
import { getRandomShareQuote } from '@/foundation/shareTexts';
import { AnalyticsInstance } from '@/foundation/startup';
import { dismissShareLineupDialog } from '@/shell/modals/show';
import type { ScreenProps } from '@/shell/navigation/routes';
import { TouchShield } from '@/shell/screen/TouchShield';
import { ModalSharing } from '@/shell/sharing/ModalSharing';
import { socialHandlers } from '@/shell/sharing/shareTargets';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { colors } from '@/ui/kit/theme';
import { SharePicture } from './SharePicture';
import type { SharedLineup } from './types';

const ROUTE = 'Modal.ShareLineupDialog';

/** QQ takes no picture on Android, nor one of the size that a large phone makes of the LOL map. */
const isTooMuchForQQ = (sportsId?: number) =>
  IsAndroid || (sportsId === SportsIdMap.LOL && IsLargePhone);

/** Shows a lineup as a picture and shares that. */
export function ShareLineupDialog(props: ScreenProps<typeof ROUTE>) {
  const { sportsId = 0, nick = '', jump, shareViewShot } = props;
  const shared = {
    ...props,
    sportsId,
    lineup: Array.isArray(props.lineup) ? props.lineup : [],
  } as SharedLineup;
  const [quote] = useState(() => getRandomShareQuote(sportsId));
  const copy = useRef<View>(null);

  const onShareChatRoom = (imageData: string) => {
    const sportsGroup = SportsIdToGroupMap[sportsId];
    AnalyticsInstance.trackEvent('ChatRoom', SportsGroupNameMap[sportsGroup], {
      label: `fromShareLineup-${LeagueNameMap[sportsId]}`,
      value: 1,
    });
    jump('Community.ChatLobby', {
      initialSportsGroup: sportsGroup,
      imageData,
      imageDescription: `${nick}的阵容`,
    });
  };
  const share = (target: { type: string; functionName: string }, onSuccess?: unknown) =>
    shareViewShot({
      ...target,
      viewRef: copy,
      disableErrorInfo: true,
      onSuccess: onSuccess as never,
    });
  const { shareToQQ, shareToQZone, ...targets } = socialHandlers(target => share(target));
  const forQQ = isTooMuchForQQ(sportsId) ? undefined : { shareToQQ, shareToQZone };

  const picture = <SharePicture shared={shared} quote={quote} />;
  return (
    <TouchShield style={styles.page}>
      <ScrollPage style={styles.page} contentContainerStyle={styles.content}>
        {picture}
      </ScrollPage>
      <ModalSharing
        {...targets}
        {...forQQ}
        showAsView
        keepOpenAfterShare
        theme="dark"
        subType={ROUTE}
        modalTitle="分享阵容"
        onClose={typeof props.onClose === 'function' ? props.onClose : dismissShareLineupDialog}
        shareToChatRoom={() => share({ type: 'chatRoom', functionName: 'share' }, onShareChatRoom)}
      />
      {/* Snapshots are taken of this one: it is always whole, however the other is scrolled. */}
      <View ref={copy} collapsable={false} aria-hidden pointerEvents="none" style={styles.copy}>
        {picture}
      </View>
    </TouchShield>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.dark.card },
  content: { paddingTop: GENERAL_STATUS_BAR_HEIGHT },
  copy: { position: 'absolute', top: 0, left: 1000, width, backgroundColor: colors.dark.card },
});
