import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AuthDialogMode } from '@/foundation/codes/account';
import { IsIOS, IsSmallPhone } from '@/foundation/constants';
import { selectSocialNetwork } from '@/service/selectors';
import { startQQLogin, startWechatLogin, startWeiboLogin } from '@/service/state/auth';
import type { Jump } from '@/shell/navigation/routes';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Icon } from '@/ui/kit/pictures/Icon';
import { icons } from '@/ui/kit/registries/icons';
import { colors, space, text } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { CodePage } from './CodePage';
import { FIELD_WIDTH } from './fields';
import { CODE_FORM_HEIGHT } from './modes';
import { TermsLine } from './TermsLine';
import { useAuthForm } from './useAuthForm';

type Props = { onMode: (mode: AuthDialogMode) => void; jump: Jump };

/** The SMS code login, with links to registration, password login and social sign-in below it. */
export function FirstPage({ onMode, jump }: Props) {
  const { form, send } = useAuthForm();
  return (
    <View pointerEvents="box-none">
      <View style={styles.form} pointerEvents="box-none">
        <CodePage
          title="使用验证码登录"
          button="登录"
          onSubmit={send.codeLogin}
          onBegin={() => onMode(AuthDialogMode.LoginVCode)}
        />
      </View>
      {/* The shrunken card clips these, but VoiceOver would still find them. */}
      <View aria-hidden={form.mode === AuthDialogMode.LoginVCode} pointerEvents="box-none">
        <View style={styles.links}>
          <Touchable
            accessibilityLabel="acc-btn-register"
            accessibilityHint="快速注册"
            style={styles.link}
            onPress={() => onMode(AuthDialogMode.Registration)}
          >
            <Text style={styles.linkLabel}>快速注册</Text>
          </Touchable>
          <View style={styles.divider} />
          <Touchable
            accessibilityLabel="acc-btn-login-with-password"
            accessibilityHint="使用密码登录"
            style={styles.link}
            onPress={() => onMode(AuthDialogMode.LoginPassword)}
          >
            <Text style={styles.linkLabel}>使用密码登录</Text>
          </Touchable>
        </View>
        <SocialLogins />
        {IsIOS ? <TermsLine jump={jump} /> : null}
      </View>
    </View>
  );
}

type Picture = ImageSourcePropType | undefined;

const providers = [
  {
    app: 'wechat',
    label: '微信登录',
    picture: icons.Auth.wechat as Picture,
    start: startWechatLogin,
  },
  { app: 'qq', label: 'QQ登录', picture: icons.Auth.qq as Picture, start: startQQLogin },
  { app: 'weibo', label: '微博登录', picture: undefined, start: startWeiboLogin },
] as const;

function SocialLogins() {
  const dispatch = useDispatch();
  const apps = useSelector(selectSocialNetwork);
  const installed = providers.filter(({ app }) => apps[app]?.installed);
  if (installed.length === 0) return null;
  return (
    <>
      <View style={styles.others}>
        <View style={styles.rule} />
        <Text style={styles.othersLabel}>其他方式登录</Text>
        <View style={styles.rule} />
      </View>
      <View style={styles.icons}>
        {installed.map(({ app, label, picture, start }) => (
          <Touchable key={app} aria-label={label} onPress={() => dispatch(start())}>
            {picture ? (
              <Image source={picture} resizeMode="contain" style={styles.icon} />
            ) : (
              <View style={[styles.icon, styles.weibo]}>
                <Icon name="weibo" size={26} color={colors.good} />
              </View>
            )}
          </Touchable>
        ))}
      </View>
    </>
  );
}

const ICON = 50;
const GAP = IsSmallPhone ? 7 : space.m;

const styles = StyleSheet.create({
  form: { height: CODE_FORM_HEIGHT },
  links: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width: FIELD_WIDTH,
    height: IsSmallPhone ? 32 : 38,
    marginTop: -space.s,
  },
  link: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center' },
  linkLabel: { ...text.body, color: colors.good },
  divider: { width: 1, height: 14, backgroundColor: colors.good },
  others: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width: FIELD_WIDTH,
    marginTop: IsSmallPhone ? 0 : space.xs,
    marginBottom: GAP,
  },
  rule: { flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: colors.light.line },
  othersLabel: { ...text.small, marginHorizontal: space.m, color: colors.light.quiet },
  icons: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: ws(60),
    marginBottom: GAP,
  },
  icon: { width: ICON, height: ICON },
  weibo: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ICON / 2,
    backgroundColor: '#DDF5EA',
  },
});
