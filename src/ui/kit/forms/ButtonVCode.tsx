import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getVerifyCode } from '@/service/endpoints/account';
import { selectAuthModal } from '@/service/selectors';
import { setVCodeCountDown } from '@/service/state/auth';
import { Touchable } from '../buttons/Touchable';
import { colors } from '../theme';

type Props = {
  /** Returns an error text for an invalid number. The callback also shows that error. */
  validatePhone: (phone?: string) => string | null | undefined;
  onPressCompleted?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

const WAIT_SECONDS = 60;

/** Requests an SMS code for the number in the sign-in dialog, at most once a minute. */
export function ButtonVCode({ validatePhone, onPressCompleted, style, textStyle }: Props) {
  const dispatch = useDispatch();
  const { phone, vcodeCountDown } = useSelector(selectAuthModal);
  const isWaiting = vcodeCountDown > 0;
  const label = isWaiting ? `(${vcodeCountDown}秒)重新获取` : '获取验证码';

  const requestCode = () => {
    if (validatePhone(phone)) return;
    dispatch(getVerifyCode({ phone: Number.parseInt(phone ?? '', 10) }));
    dispatch(setVCodeCountDown(WAIT_SECONDS));
    onPressCompleted?.();
  };
  return (
    <Touchable
      accessibilityLabel="acc-btn-vcode"
      accessibilityHint={label}
      disabled={isWaiting}
      style={style}
      onPress={requestCode}
    >
      <Text accessible={false} style={[styles.label, textStyle, isWaiting && styles.waiting]}>
        {label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  label: { fontSize: 16, color: colors.good },
  waiting: { opacity: 0.6 },
});
