import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useDispatch } from 'react-redux';
import { height, width } from '@/foundation/constants';
import { toggleModal } from '@/service/state/commonUI';
import { Backdrop } from '@/ui/kit/feedback/Backdrop';
import { Loading, LoadingOptions } from '@/ui/kit/feedback/Loading';
import { colors } from '@/ui/kit/theme';
import { ChoiceFooter, questionCard, questionStyles } from './Confirmation';
import { InScreenDialog } from './InScreenDialog';
import { DialogType } from './modalTypes';

type Props = {
  /** The dialog's full id; the host chooses one for each of its confirmations. */
  confirmType: string;
  title?: string;
  titleTextStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
  childrenContainerStyle?: StyleProp<ViewStyle>;
  /** Callers set the card's height here. */
  contentStyle?: StyleProp<ViewStyle>;
  okText?: string;
  cancelText?: string;
  renderSubmit?: () => ReactNode;
  /** Both run after the dialog has closed. */
  onOk?: () => void;
  onCancel?: () => void;
  /** Replaces closing for the back key and for a tap outside the card. */
  onClose?: () => void;
  /** The buttons leave the dialog open: the host closes it. */
  keepOpen?: boolean;
};

/** An in-screen confirmation dialog. */
export function ModalConfirm(props: Props) {
  const dispatch = useDispatch();
  const close = () => {
    if (!props.keepOpen) dispatch(toggleModal(''));
  };
  const closeThen = (action?: () => void) => () => {
    close();
    action?.();
  };
  const dismiss = props.onClose ?? close;
  return (
    <InScreenDialog id={props.confirmType} onRequestClose={dismiss}>
      <View style={styles.layer} accessibilityViewIsModal>
        <Backdrop color={colors.backdrop} onPress={dismiss} />
        <View style={[styles.card, props.contentStyle]}>
          {props.title ? (
            <Text style={[questionStyles.title, props.titleTextStyle]}>{props.title}</Text>
          ) : null}
          <View style={[questionStyles.body, props.childrenContainerStyle]}>{props.children}</View>
          {props.renderSubmit?.() ?? (
            <ChoiceFooter
              okText={props.okText}
              cancelText={props.cancelText}
              onOk={closeThen(props.onOk)}
              onCancel={closeThen(props.onCancel)}
            />
          )}
        </View>
        <Loading style={styles.mask} />
      </View>
    </InScreenDialog>
  );
}

ModalConfirm.Type = DialogType.Confirm;

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center' },
  card: { ...questionCard, marginTop: 130 },
  mask: {
    position: 'absolute',
    top: (height - LoadingOptions.size) / 2,
    left: (width - LoadingOptions.size) / 2,
  },
});
