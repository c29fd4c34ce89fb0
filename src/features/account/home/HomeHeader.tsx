import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { CHINESE_DASH, GENERAL_STATUS_BAR_HEIGHT, pageMargin } from '@/foundation/constants';
import { getSimplifiedNick, numToThousandth } from '@/foundation/helpers';
import type { UserInfoDto } from '@/foundation/records';
import { SvgIcons } from '@/ui/icons';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Icon } from '@/ui/kit/pictures/Icon';
import { ImageInCircle } from '@/ui/kit/pictures/ImageInCircle';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, radius, space, TOUCH_TARGET, text } from '@/ui/kit/theme';
import { Envelope } from './Envelope';

type Props = {
  user: Partial<UserInfoDto>;
  newMessages: number;
  onProfile: () => void;
  onMessages: () => void;
  onLogin: () => void;
};

/** The user's avatar, nick, balances and message button; for a guest, the sign-in button. */
export function HomeHeader({ user, newMessages, onProfile, onMessages, onLogin }: Props) {
  const isKnown = Boolean(user.username);
  return (
    <View style={styles.header}>
      <Touchable
        aria-label={isKnown ? '个人信息' : undefined}
        style={styles.person}
        disabled={!isKnown}
        onPress={onProfile}
      >
        <Avatar url={isKnown ? user.avatarUrl || user.wechatUser?.avatarUrl : undefined} />
        <Nick nick={user.nick} />
      </Touchable>
      {isKnown ? (
        <>
          <View style={styles.balances}>
            <Balance amount={user.currentRedeemablePoint} label="金币">
              {SvgIcons.goldCoin({ width: 13, height: 13 })}
            </Balance>
            <View style={styles.line} />
            <Balance amount={user.currentPoint} label="点券">
              {SvgIcons.blueTicket({ width: 12, height: 13 })}
            </Balance>
          </View>
          <Envelope count={newMessages} onPress={onMessages} />
        </>
      ) : (
        <Touchable
          accessibilityLabel="acc-btn-login"
          accessibilityHint="登录"
          style={styles.login}
          onPress={onLogin}
        >
          <Text style={styles.loginLabel}>登录</Text>
        </Touchable>
      )}
    </View>
  );
}

const Avatar = ({ url }: { url?: string }) => (
  <View style={styles.avatar}>
    {url ? (
      <ImageInCircle source={{ uri: url }} styleCustom={{ circleDiameter: 64 }} />
    ) : (
      <Image source={icons.userProfile} resizeMode="contain" style={styles.guest} />
    )}
  </View>
);

const Nick = ({ nick }: { nick?: string }) =>
  nick ? (
    <View style={[styles.nick, styles.pill]}>
      <Text accessibilityLabel="acc-txt-nick" numberOfLines={1} style={styles.nickText}>
        {getSimplifiedNick(nick)}
      </Text>
      <Icon name="angle-right" size={16} color={colors.dark.quiet} />
    </View>
  ) : (
    <View style={styles.nick}>
      <Text style={styles.nickText}>游客</Text>
    </View>
  );

type BalanceProps = { amount?: number; label: string; children: ReactNode };

function Balance({ amount, label, children }: BalanceProps) {
  const figure = numToThousandth(amount);
  return (
    <View style={styles.balance} accessible>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
        {figure === '0' ? CHINESE_DASH : figure}
      </Text>
      <View style={styles.currency}>
        {children}
        <Text style={styles.currencyLabel}>{label}</Text>
      </View>
    </View>
  );
}

const AVATAR = 65;

const styles = StyleSheet.create({
  header: {
    minHeight: 227,
    alignItems: 'center',
    paddingTop: GENERAL_STATUS_BAR_HEIGHT + space.l,
    paddingBottom: space.l,
    backgroundColor: colors.grounds.panel,
  },
  person: { alignItems: 'center' },
  avatar: {
    width: AVATAR,
    height: AVATAR,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: AVATAR / 2,
    backgroundColor: '#3b4058',
  },
  guest: { width: 40, height: 40, tintColor: '#849ab5' },
  nick: { flexDirection: 'row', alignItems: 'center', height: 28, marginTop: space.s },
  pill: {
    paddingLeft: space.m,
    paddingRight: space.s,
    borderRadius: radius.round,
    backgroundColor: colors.grounds.header,
  },
  nickText: { ...text.body, marginRight: space.xs, color: colors.dark.text },
  login: {
    width: 160,
    height: TOUCH_TARGET,
    marginTop: space.l,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round,
    backgroundColor: colors.good,
  },
  loginLabel: { ...text.heading, color: colors.dark.text },
  balances: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    marginTop: 'auto',
    paddingTop: space.m,
    paddingHorizontal: pageMargin,
  },
  line: { width: 1, height: 28, backgroundColor: '#464b63' },
  balance: { flex: 1, alignItems: 'center', paddingHorizontal: space.s },
  amount: { ...fonts.numberBold, fontSize: 24, lineHeight: 30, color: colors.dark.text },
  currency: { flexDirection: 'row', alignItems: 'center' },
  currencyLabel: { ...text.small, marginLeft: space.xs, color: colors.dark.quiet },
});
