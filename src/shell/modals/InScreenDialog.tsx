import { type ReactNode, useEffect } from 'react';
import { Modal, type ModalProps, StyleSheet } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { useDialogBack, useIsOnTop } from '@/platform/navigation';
import { useLingering } from '@/platform/useLingering';
import { type RootState, selectCurrentModal } from '@/service/selectors';
import { toggleModal } from '@/service/state/commonUI';
import { TouchShield } from '../screen/TouchShield';

type Props = {
  /** The dialog's full id. It is open while the store's `currentModal` equals it. */
  id: string;
  animationType?: ModalProps['animationType'];
  /** Called for Android's back key and a browser's Back. By default the dialog closes. */
  onRequestClose?: () => void;
  children: ReactNode;
};

const FADE_MS = 350;
/** iOS can't present a `Modal` while a modal screen is still being dismissed. */
const LEAVE_MS = 600;

/**
 * A full-window `Modal` for a screen's own dialog. The host always renders it, opens it with
 * `toggleModal(id)` and closes it with `toggleModal('')`. It would also cover screens that open
 * meanwhile, so it hides until its own screen has the focus again.
 */
export function InScreenDialog({ id, animationType = 'fade', onRequestClose, children }: Props) {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const isWanted = useSelector(selectCurrentModal) === id;
  const isOnTop = useIsOnTop();
  const isCovered = useLingering(isWanted && !isOnTop, LEAVE_MS);
  const isOpen = isWanted && !isCovered;
  // Browsers stack modals in mount order, so a closed one unmounts once it has faded.
  const isMounted = useLingering(isOpen, FADE_MS);
  // Closes on unmount, or the next screen with a dialog of this id would start with it open.
  useEffect(
    () => () => {
      if (selectCurrentModal(getState()) === id) dispatch(toggleModal(''));
    },
    [dispatch, getState, id],
  );
  const requestClose = onRequestClose ?? (() => dispatch(toggleModal('')));
  useDialogBack(isOpen, requestClose);
  if (!isMounted) return null;
  return (
    <Modal
      transparent
      statusBarTranslucent
      visible={isOpen}
      animationType={animationType}
      onRequestClose={requestClose}
    >
      <TouchShield style={styles.fill}>{children}</TouchShield>
    </Modal>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
