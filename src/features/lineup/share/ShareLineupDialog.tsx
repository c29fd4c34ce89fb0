import { useState } from 'react';
import {
  LeagueNameMap,
  SportsGroupNameMap,
  SportsIdMap,
  SportsIdToGroupMap,
} from '@/foundation/codes/sports';
import { IsLargePhone } from '@/foundation/constants';
import { getRandomShareQuote } from '@/foundation/shareTexts';
import { AnalyticsInstance } from '@/foundation/startup';
import { dismissShareLineupDialog } from '@/shell/modals/show';
import type { ScreenProps } from '@/shell/navigation/routes';
import { SharePictureDialog } from '@/shell/sharing/SharePictureDialog';
import { colors } from '@/ui/kit/theme';
import { SharePicture } from './SharePicture';
import type { SharedLineup } from './types';

const ROUTE = 'Modal.ShareLineupDialog';

/** QQ rejects the LOL map's image at the size that a large phone captures. */
const isTooLargeForQQ = (sportsId?: number) => sportsId === SportsIdMap.LOL && IsLargePhone;

/** The dialog that previews a lineup as an image and shares it. */
export function ShareLineupDialog(props: ScreenProps<typeof ROUTE>) {
  const { sportsId = 0, nick = '', jump } = props;
  const shared = {
    ...props,
    sportsId,
    lineup: Array.isArray(props.lineup) ? props.lineup : [],
  } as SharedLineup;
  const [quote] = useState(() => getRandomShareQuote(sportsId));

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

  return (
    <SharePictureDialog
      theme="dark"
      subType={ROUTE}
      modalTitle="分享阵容"
      backgroundColor={colors.dark.card}
      hidesQQ={isTooLargeForQQ(sportsId)}
      onShareChatRoom={onShareChatRoom}
      onClose={typeof props.onClose === 'function' ? props.onClose : dismissShareLineupDialog}
    >
      <SharePicture shared={shared} quote={quote} />
    </SharePictureDialog>
  );
}
