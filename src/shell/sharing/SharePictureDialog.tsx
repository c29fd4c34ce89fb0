import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { GENERAL_STATUS_BAR_HEIGHT, width } from '@/foundation/constants';
import { shareViewShot } from '@/service/sagaActions';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { TouchShield } from '../screen/TouchShield';
import { ModalSharing } from './ModalSharing';
import { pictureHandlers, type ShareTarget } from './shareTargets';

type Props = {
  /** The picture. It is rendered twice. */
  children: ReactNode;
  backgroundColor: string;
  subType: string;
  modalTitle: string;
  theme?: 'light' | 'dark';
  /** Hides QQ on iOS too; on Android it is always hidden. */
  hidesQQ?: boolean;
  /** Adds the chat room as a target, and gets the picture as a data URI. */
  onShareChatRoom?: (imageData: string) => void;
  onClose: () => void;
};

/** A screen that shows a picture over the share sheet, and shares a snapshot of it. */
export function SharePictureDialog(props: Props) {
  const { children, backgroundColor, hidesQQ, onShareChatRoom, ...sheet } = props;
  const dispatch = useDispatch();
  const copy = useRef<View>(null);

  const share = (target: ShareTarget, onSuccess?: unknown) =>
    dispatch(
      shareViewShot({
        ...target,
        viewRef: copy,
        disableErrorInfo: true,
        onSuccess: onSuccess as never,
      }),
    );
  const targets = pictureHandlers(share, hidesQQ);
  const shareToChatRoom =
    onShareChatRoom && (() => share({ type: 'chatRoom', functionName: 'share' }, onShareChatRoom));

  return (
    <TouchShield style={[styles.page, { backgroundColor }]}>
      <ScrollPage style={styles.page} contentContainerStyle={styles.content}>
        {children}
      </ScrollPage>
      <ModalSharing
        {...sheet}
        {...targets}
        showAsView
        keepOpenAfterShare
        shareToChatRoom={shareToChatRoom}
      />
      {/* Snapshots use this off-screen copy, which is complete however the visible one is scrolled. */}
      <View
        ref={copy}
        collapsable={false}
        aria-hidden
        pointerEvents="none"
        style={[styles.copy, { backgroundColor }]}
      >
        {children}
      </View>
    </TouchShield>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  content: { paddingTop: GENERAL_STATUS_BAR_HEIGHT },
  copy: { position: 'absolute', top: 0, left: 1000, width },
});
