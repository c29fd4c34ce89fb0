import type { ComponentProps, ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { SocialPlatform } from '@/foundation/codes/account';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Icon } from '@/ui/kit/pictures/Icon';
import { icons } from '@/ui/kit/registries/icons';
import { colors, space, text } from '@/ui/kit/theme';
import type { SocialAccount } from '../socialAccounts';

type RowProps = {
  label: string;
  disabled?: boolean;
  onPress: () => void;
  children?: ReactNode;
};

const Chevron = () => <Icon name="angle-right" size={22} color={colors.light.quiet} />;

export const SettingRow = ({ label, disabled, onPress }: RowProps) => (
  <Touchable
    aria-label={label}
    style={[styles.row, disabled && styles.dimmed]}
    disabled={disabled}
    onPress={onPress}
  >
    <Text style={styles.label}>{label}</Text>
    <Chevron />
  </Touchable>
);

type Glyph = ComponentProps<typeof Icon>['name'];

const badges: Readonly<Record<SocialAccount['platform'], { glyph: Glyph; color: string }>> = {
  [SocialPlatform.Wechat]: { glyph: 'weixin', color: colors.brands.wechat },
  [SocialPlatform.QQ]: { glyph: 'qq', color: colors.brands.qq },
  [SocialPlatform.Weibo]: { glyph: 'weibo', color: colors.brands.weibo },
};

type LinkProps = { account: SocialAccount; isBound: boolean; onPress: () => void };

export function SocialNetworkLink({ account, isBound, onPress }: LinkProps) {
  const { glyph, color } = badges[account.platform];
  return (
    <Touchable
      aria-label={`${account.name}，${isBound ? '已绑定' : '马上绑定'}`}
      style={styles.row}
      disabled={isBound}
      onPress={onPress}
    >
      <View style={[styles.badge, { backgroundColor: color }]}>
        <Icon name={glyph} size={14} color={colors.dark.text} />
      </View>
      <Text style={styles.label}>{account.name}</Text>
      {isBound ? (
        <>
          <Text style={[styles.state, styles.bound]}>已绑定</Text>
          <Image source={icons.link} resizeMode="contain" style={styles.link} />
        </>
      ) : (
        <>
          <Text style={styles.state}>马上绑定</Text>
          <Chevron />
        </>
      )}
    </Touchable>
  );
}

const BADGE = 24;
const BOUND = '#D7D7D7';

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    paddingHorizontal: space.l,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.light.line,
  },
  dimmed: { opacity: 0.3 },
  badge: {
    width: BADGE,
    height: BADGE,
    marginRight: space.m,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE / 2,
  },
  label: { ...text.body, flex: 1, color: colors.light.text },
  state: { ...text.body, marginRight: space.s, color: colors.good },
  bound: { color: BOUND },
  link: { width: 16, height: 16, tintColor: BOUND },
});
