import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, space, TOUCH_TARGET, text } from '@/ui/kit/theme';
import { ErrorLine, FormPage, PasswordField, PhoneField, SubmitButton } from './fields';
import { useAuthForm } from './useAuthForm';

export function PasswordLoginPage({ onForgotten }: { onForgotten: () => void }) {
  const { form, isBusy, send } = useAuthForm();
  return (
    <FormPage title="使用密码登录">
      <PhoneField accessibilityLabel="acc-txtinput-phonenumber-2" />
      <View style={styles.gap} />
      <PasswordField placeholder="输入密码" accessibilityLabel="acc-txtinput-login-password" />
      <ErrorLine />
      <SubmitButton
        label="登录"
        accessibilityLabel="acc-btn-login-password"
        disabled={isBusy || !form.phone || !form.password}
        onPress={send.passwordLogin}
      />
      <Touchable
        accessibilityLabel="acc-btn-forgot-password"
        accessibilityHint="忘记密码"
        style={styles.link}
        onPress={onForgotten}
      >
        <Text style={styles.linkLabel}>忘记密码</Text>
      </Touchable>
    </FormPage>
  );
}

type Props = { title: string; onSubmit: () => void };

export function NewPasswordPage({ title, onSubmit }: Props) {
  const { form, isBusy } = useAuthForm();
  return (
    <FormPage title={title}>
      <View style={styles.lower} />
      <PasswordField placeholder="新密码（6-16个数字或字母）" />
      <ErrorLine />
      <SubmitButton
        label="确定"
        accessibilityLabel="acc-btn-change-password"
        disabled={isBusy || !form.password}
        onPress={onSubmit}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  gap: { height: space.s },
  lower: { height: 44 },
  link: {
    height: TOUCH_TARGET,
    justifyContent: 'center',
    paddingHorizontal: space.l,
    marginTop: space.xs,
  },
  linkLabel: { ...text.body, color: colors.good },
});
