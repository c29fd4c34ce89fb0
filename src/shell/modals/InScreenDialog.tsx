import { type ReactNode, useEffect, useState } from 'react';
import { Modal, type ModalProps, StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { selectCurrentModal } from '@/service/selectors';
import { toggleModal } from '@/service/state/commonUI';
import { TouchShield } from '../TouchShield';

type Props = {
  /** The dialog's full id: it is open while the store names it. */
  id: string;
  animationType?: ModalProps['animationType'];
  /** The Android back key. Without it the dialog closes. */
  onRequestClose?: () => void;
  children: ReactNode;
};

const FADE_MS = 350;

/**
 * The layer over the whole window in which a screen draws a dialog. The host places it at all
 * times, opens it with `toggleModal(id)` and closes it with `toggleModal('')`.
 */
export function InScreenDialog({ id, animationType = 'fade', onRequestClose, children }: Props) {
  const dispatch = useDispatch();
  const isOpen = useSelector(selectCurrentModal) === id;
  // Browsers stack the layers by when they were mounted, so a closed one goes once it has faded.
  const [isMounted, setIsMounted] = useState(isOpen);
  useEffect(() => {
    if (isOpen) return setIsMounted(true);
    const fading = setTimeout(() => setIsMounted(false), FADE_MS);
    return () => clearTimeout(fading);
  }, [isOpen]);
  if (!isOpen && !isMounted) return null;
  return (
    <Modal
      transparent
      statusBarTranslucent
      visible={isOpen}
      animationType={animationType}
      onRequestClose={onRequestClose ?? (() => dispatch(toggleModal('')))}
    >
      <TouchShield style={styles.fill}>{children}</TouchShield>
    </Modal>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
