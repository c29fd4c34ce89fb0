import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { width } from '@/foundation/constants';
import { Icon } from '@/ui/kit/pictures/Icon';
import { icons } from '@/ui/kit/registries/icons';
import { colors, space, text } from '@/ui/kit/theme';
import { PayMethod } from './payOptions';
import { Tile } from './Tile';

type Props = {
  methods: PayMethod[];
  selected?: PayMethod;
  onSelect: (method: PayMethod) => void;
};

export function PaymentMethods({ methods, selected, onSelect }: Props) {
  return (
    <>
      <Text style={styles.heading}>选择支付方式</Text>
      <View role="radiogroup" aria-label="支付方式" style={styles.tiles}>
        {methods.map(method => {
          const { icon, label, spoken = label } = looks[method];
          return (
            <Tile
              key={method}
              aria-label={spoken}
              isSelected={method === selected}
              onPress={() => onSelect(method)}
              style={styles.tile}
            >
              {icon}
              <Text style={styles.label}>{label}</Text>
            </Tile>
          );
        })}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  heading: { ...text.body, marginTop: space.xl, marginBottom: space.m, color: colors.light.text },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, rowGap: space.m },
  tile: { flexDirection: 'row', gap: space.s, width: Math.floor((width - 60) / 2), height: 48 },
  icon: { width: 25, height: 25 },
  label: { ...text.body, color: colors.light.text },
});

const looks: Record<PayMethod, { icon: ReactNode; label: string; spoken?: string }> = {
  [PayMethod.WECHAT]: {
    icon: <Image source={icons.wepay} resizeMode="contain" style={styles.icon} />,
    label: '微信支付',
  },
  [PayMethod.ALIPAY]: {
    icon: <Image source={icons.alipay} resizeMode="contain" style={styles.icon} />,
    label: '支付宝',
  },
  [PayMethod.APPLE]: {
    icon: <Icon name="apple" size={20} color={colors.light.text} />,
    label: 'Pay',
    spoken: 'Apple Pay',
  },
};
