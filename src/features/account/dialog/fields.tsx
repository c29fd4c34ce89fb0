import { type ReactNode, useCallback } from 'react';
import { Image, StyleSheet, Text, TextInput, type TextInputProps, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { width } from '@/foundation/constants';
import { phoneDigits } from '@/foundation/helpers';
import { selectAuthModal } from '@/service/selectors';
import { type AuthForm, setFormState, setLoginError } from '@/service/state/auth';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { ButtonVCode } from '@/ui/kit/forms/ButtonVCode';
import { FieldSecureText } from '@/ui/kit/forms/FieldSecureText';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fieldFocus, fonts, radius, space, text } from '@/ui/kit/theme';
import { validatePhone } from '../auth/checks';

export const PAGE_WIDTH = 0.8 * width;
export const FIELD_WIDTH = 0.9 * PAGE_WIDTH;
const ROW = 50;

/** Binds an input to a field of the form in the store. */
function useField(name: keyof AuthForm) {
  const dispatch = useDispatch();
  const value = String(useSelector(selectAuthModal)[name] ?? '');
  const onChangeText = useCallback(
    (typed: string) => dispatch(setFormState({ [name]: typed })),
    [dispatch, name],
  );
  return { value, onChangeText };
}

const Digits = (props: TextInputProps) => (
  <TextInput
    keyboardType="phone-pad"
    clearButtonMode="while-editing"
    underlineColorAndroid="transparent"
    placeholderTextColor={colors.dark.quiet}
    {...props}
    style={styles.input}
  />
);

type FieldProps = { onFocus?: () => void; accessibilityLabel?: string };

export function PhoneField(props: FieldProps) {
  const { value, onChangeText } = useField('phone');
  // No `maxLength`: it would cut a number that is filled in with spaces or +86.
  const change = (typed: string) => {
    const digits = phoneDigits(typed);
    if (digits.length <= 11) onChangeText(digits);
  };
  return (
    <View style={styles.row}>
      <Digits
        value={value}
        onChangeText={change}
        {...props}
        placeholder="输入手机号"
        autoComplete="tel"
      />
    </View>
  );
}

/** The SMS code input and the button that requests a code. */
export function CodeField({ onFocus }: FieldProps) {
  const dispatch = useDispatch();
  const reportPhone = (phone?: string) => {
    const mistake = validatePhone(phone);
    if (mistake) dispatch(setLoginError(mistake));
    return mistake;
  };
  return (
    <View style={styles.row}>
      <Digits
        {...useField('vcode')}
        onFocus={onFocus}
        accessibilityLabel="acc-txtinput-vcode"
        placeholder="输入验证码"
        maxLength={6}
        autoComplete="sms-otp"
        textContentType="oneTimeCode"
      />
      <ButtonVCode
        validatePhone={reportPhone}
        onPressCompleted={onFocus}
        style={styles.codeButton}
        textStyle={styles.codeLabel}
      />
    </View>
  );
}

type PasswordProps = { placeholder: string; accessibilityLabel?: string };

export function PasswordField(props: PasswordProps) {
  const { value, onChangeText } = useField('password');
  return (
    <FieldSecureText
      {...props}
      defaultValue={value}
      onChangeText={onChangeText}
      style={styles.password}
      textStyle={styles.input}
    />
  );
}

/** Keeps its height when empty, so that the submit button doesn't move. */
export function ErrorLine() {
  const { errorMessage } = useSelector(selectAuthModal);
  return (
    <View style={styles.error} pointerEvents="none">
      {errorMessage ? (
        <>
          <Image source={icons.warn} style={styles.sign} />
          <Text role="alert" numberOfLines={2} style={styles.errorText}>
            {errorMessage}
          </Text>
        </>
      ) : null}
    </View>
  );
}

type SubmitProps = {
  label: string;
  accessibilityLabel: string;
  disabled: boolean;
  onPress: () => void;
};

export const SubmitButton = ({ label, disabled, ...props }: SubmitProps) => (
  <Touchable
    {...props}
    accessibilityHint={label}
    disabled={disabled}
    style={[styles.submit, disabled && styles.dimmed]}
  >
    <Text style={styles.submitLabel}>{label}</Text>
  </Touchable>
);

/** A page of the dialog: a title over a column of fields. */
export const FormPage = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.page} pointerEvents="box-none">
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { width: PAGE_WIDTH, alignItems: 'center' },
  title: { ...text.title, height: 74, paddingTop: 30, color: colors.light.text },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: FIELD_WIDTH,
    height: ROW,
    borderBottomWidth: 1,
    borderBottomColor: colors.good,
  },
  password: { width: FIELD_WIDTH, height: ROW },
  input: {
    ...fonts.regular,
    ...fieldFocus,
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    fontSize: 16,
    color: colors.light.text,
  },
  codeButton: { height: '100%', justifyContent: 'center', paddingLeft: space.s },
  codeLabel: { ...fonts.medium, fontSize: 14 },
  error: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: FIELD_WIDTH,
    height: 42,
  },
  sign: { width: 14, height: 14, marginRight: space.xs },
  errorText: { ...text.small, flexShrink: 1, fontSize: 13, color: colors.bad },
  submit: {
    width: FIELD_WIDTH,
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round,
    backgroundColor: colors.good,
  },
  submitLabel: { ...text.heading, color: colors.dark.text },
  dimmed: { opacity: 0.6 },
});
