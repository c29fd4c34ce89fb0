import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { AuthDialogMode } from '@/foundation/codes/account';
import type { Jump } from '@/shell/navigation/routes';
import { CodePage } from './CodePage';
import { FirstPage } from './FirstPage';
import { NewPasswordPage, PasswordLoginPage } from './PasswordPages';
import { ProtocolPage } from './ProtocolPage';
import { TermsLine } from './TermsLine';
import { useAuthForm } from './useAuthForm';

type PageActions = {
  jump: Jump;
  mode: AuthDialogMode;
  setMode: (mode: AuthDialogMode) => void;
  turnTo: (page: number) => void;
};

/** The pages of the sign-in dialog in the given mode, in order. */
export function usePages({ mode, jump, setMode, turnTo }: PageActions): ReactElement[] {
  const { send } = useAuthForm();
  const check = (next: number) => () => send.codeCheck(() => turnTo(next));
  const newPassword = <NewPasswordPage key="reset" title="重置密码" onSubmit={send.newPassword} />;

  switch (mode) {
    case AuthDialogMode.Registration:
      return [
        <View key="code">
          <CodePage title="注册" button="下一步" onSubmit={check(1)} />
          <View style={styles.terms}>
            <TermsLine jump={jump} />
          </View>
        </View>,
        <NewPasswordPage key="password" title="设置密码" onSubmit={send.registration} />,
      ];
    case AuthDialogMode.LoginPassword:
      return [
        <PasswordLoginPage key="password" onForgotten={() => turnTo(1)} />,
        <CodePage key="code" title="找回密码" button="下一步" onSubmit={check(2)} />,
        newPassword,
      ];
    case AuthDialogMode.ChangePassword:
      return [
        <CodePage key="code" title="手机验证" button="下一步" onSubmit={check(1)} />,
        newPassword,
      ];
    case AuthDialogMode.LoginWechat:
    case AuthDialogMode.LoginQQ:
    case AuthDialogMode.LoginWeibo:
      return [
        <CodePage key="phone" title="绑定手机号" button="完成登录" onSubmit={send.socialPhone} />,
      ];
    case AuthDialogMode.UserProtocol:
      return [<ProtocolPage key="protocol" />];
    default:
      // `Default` and `LoginVCode` share one page, so an input keeps the focus that switched the
      // mode.
      return [<FirstPage key="first" onMode={setMode} jump={jump} />];
  }
}

const styles = StyleSheet.create({ terms: { marginTop: 10 } });
