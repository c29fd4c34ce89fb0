import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { width } from '@/foundation/constants';
import { Button } from '@/ui/kit/buttons/Button';
import { OutlinedButton } from '@/ui/kit/buttons/OutlinedButton';
import { SubmitFooter } from '@/ui/kit/buttons/SubmitFooter';
import { colors, radius, space, text } from '@/ui/kit/theme';

type ChoiceProps = {
  okText?: string;
  cancelText?: string;
  onOk: () => void;
  onCancel: () => void;
};

/** The cancel and OK buttons of a confirmation. */
export function ChoiceFooter({
  okText = '确认',
  cancelText = '取消',
  onOk,
  onCancel,
}: ChoiceProps) {
  return (
    <SubmitFooter isInCard style={styles.footer}>
      <OutlinedButton onPress={onCancel}>{cancelText}</OutlinedButton>
      <Button onPress={onOk}>{okText}</Button>
    </SubmitFooter>
  );
}

type Props = {
  title: string;
  children?: ReactNode;
  childrenContainerStyle?: StyleProp<ViewStyle>;
  /** Callers set the card's height here. */
  containerStyle?: StyleProp<ViewStyle>;
  okText?: string;
  cancelText?: string;
  /** Replaces the two buttons. */
  renderSubmit?: () => ReactNode;
  onOk?: () => void;
  onCancel?: () => void;
  onCloseBeforeAction?: () => void;
  onCloseAfterAction?: () => void;
  bottomContent?: ReactNode;
};

/** A confirmation card without visibility logic: its parent mounts and unmounts it. */
export function Confirmation(props: Props) {
  const { title, onOk, onCancel, onCloseBeforeAction, onCloseAfterAction } = props;
  const pressHandler = (action?: () => void) => () => {
    onCloseBeforeAction?.();
    action?.();
    onCloseAfterAction?.();
  };
  return (
    <View style={styles.page} pointerEvents="box-none">
      <View style={[styles.card, props.containerStyle]}>
        {title ? <Text style={styles.title}>{title}</Text> : null}
        <View style={[styles.body, props.childrenContainerStyle]}>{props.children}</View>
        {props.renderSubmit?.() ?? (
          <ChoiceFooter
            okText={props.okText}
            cancelText={props.cancelText}
            onOk={pressHandler(onOk)}
            onCancel={pressHandler(onCancel)}
          />
        )}
        {props.bottomContent}
      </View>
    </View>
  );
}

export const questionCard: ViewStyle = {
  width: width - 30,
  height: 280,
  overflow: 'hidden',
  borderRadius: radius.m,
  backgroundColor: colors.light.card,
};

export const questionStyles = StyleSheet.create({
  title: {
    ...text.title,
    marginTop: space.l,
    paddingHorizontal: space.l,
    color: colors.light.text,
    textAlign: 'center',
  },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: space.m },
});

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: questionCard,
  title: questionStyles.title,
  body: questionStyles.body,
  footer: { elevation: 0 },
});
