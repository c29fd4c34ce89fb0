import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import type { ScreenProps } from '@/shell/navigation/routes';
import { TouchShield } from '@/shell/screen/TouchShield';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Backdrop } from '@/ui/kit/feedback/Backdrop';
import { ErrorInfo } from '@/ui/kit/feedback/ErrorInfo';
import { Loading } from '@/ui/kit/feedback/Loading';
import { colors } from '@/ui/kit/theme';
import { CloseRing } from '../CloseRing';
import { EntryQuantityFloat } from './EntryQuantityFloat';
import { EntryQuantitySubmitFooter } from './EntryQuantitySubmitFooter';
import { ViewMode } from './launchers';
import { useGuessEntry } from './useGuessEntry';

/** Asks how many entries to place on a chosen answer, and pays for them. */
export function ModalGuessGameSubmitting(props: ScreenProps<'Modal.GuessGameSubmitting'>) {
  const { viewMode = ViewMode.FOOTER } = props;
  const [entryQuantity, setEntryQuantity] = useState(1);
  const { submit, close, isBusy } = useGuessEntry(props);
  const panel = {
    ...props,
    entryQuantity,
    submitInProgress: isBusy,
    onChange: setEntryQuantity,
    onSubmitHandler: submit,
  };

  if (viewMode === ViewMode.FOOTER) {
    return (
      <TouchShield style={styles.fill}>
        <Pressable role="button" aria-label="关闭" style={styles.fill} onPress={close} />
        <EntryQuantitySubmitFooter {...panel} onCancel={close} />
      </TouchShield>
    );
  }
  return (
    <TouchShield style={styles.centred}>
      <Backdrop hasCloseButton onPress={close} />
      <EntryQuantityFloat {...panel} />
      <Touchable aria-label="关闭" style={styles.close} onPress={close}>
        <CloseRing color={colors.dark.quiet} />
      </Touchable>
      {/* The card would hide the underlying screen's mask and toast, so the modal has its own. */}
      <Loading style={styles.mask} />
      <ErrorInfo />
    </TouchShield>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  close: { marginTop: 30 },
  mask: { position: 'absolute' },
});
