import { type ReactNode, useEffect } from 'react';
import { Modal, type ModalProps, StyleSheet } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { useDialogBack, useIsOnTop } from '@/platform/navigation';
import { useLingering } from '@/platform/useLingering';
import { type RootState, selectCurrentModal } from '@/service/selectors';
import { toggleModal } from '@/service/state/commonUI';
import { TouchShield } from '../screen/TouchShield';

type Props = {
  /** The dialog's full id: it is open while the store names it. */
  id: string;
  animationType?: ModalProps['animationType'];
  /** Android's back key and a browser's Back. Without it the dialog closes. */
  onRequestClose?: () => void;
  children: ReactNode;
};

const FADE_MS = 350;
/** iOS shows no layer while a modal screen is still on its way out. */
const LEAVE_MS = 600;

/**
 * The layer over the whole window in which a screen draws a dialog. The host places it at all
 * times, opens it with `toggleModal(id)` and closes it with `toggleModal('')`. It would also cover
 * every screen that opens meanwhile, so it steps back until its own is on top again.
 */
export function InScreenDialog({ id, animationType = 'fade', onRequestClose, children }: Props) {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const isWanted = useSelector(selectCurrentModal) === id;
  const isOnTop = useIsOnTop();
  const isCovered = useLingering(isWanted && !isOnTop, LEAVE_MS);
  const isOpen = isWanted && !isCovered;
  // Browsers stack the layers by when they were mounted, so a closed one goes once it has faded.
  const isMounted = useLingering(isOpen, FADE_MS);
  // Otherwise the next screen with such a dialog would begin with it.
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
