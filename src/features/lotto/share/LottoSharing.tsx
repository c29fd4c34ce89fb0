import { useRef } from 'react';
import type { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { LottoDto } from '@/foundation/records';
import { shareViewShot } from '@/service/sagaActions';
import { selectUserId } from '@/service/selectors';
import { ModalSharing } from '@/shell/sharing/ModalSharing';
import { pictureHandlers } from '@/shell/sharing/shareTargets';
import { ShareLotto } from './ShareLotto';

type Props = { lotto?: LottoDto; subType: string };

/** Renders a period's off-screen picture and the share sheet that sends its snapshot. */
export function LottoSharing({ lotto, subType }: Props) {
  const dispatch = useDispatch();
  const userId = useSelector(selectUserId);
  const picture = useRef<View>(null);
  const targets = pictureHandlers(target =>
    dispatch(shareViewShot({ ...target, viewRef: picture, disableErrorInfo: true })),
  );
  return (
    <>
      <ShareLotto ref={picture} lotto={lotto} userId={userId} />
      <ModalSharing subType={subType} modalTitle="分享超级乐透" {...targets} />
    </>
  );
}
