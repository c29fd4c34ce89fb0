import { StyleSheet } from 'react-native';
import { SvgIcons } from '@/ui/icons';
import type { RadioButtonItem } from '@/ui/kit/forms/RadioButtonGroup';
import { Icon } from '@/ui/kit/pictures/Icon';
import { colors, radius, TOUCH_TARGET } from '@/ui/kit/theme';
import { onPhone, ws } from '@/ui/kit/units';
import type { FeeRange, SortDirection, SortField } from './refinement';

const styles = StyleSheet.create({
  button: {
    width: '100%',
    height: TOUCH_TARGET,
    borderWidth: 1,
    borderRadius: radius.m,
  },
  text: { fontSize: onPhone(12, 13), letterSpacing: 0, color: colors.action },
  inactiveText: { color: colors.light.text },
});

const choice = <Value,>(item: RadioButtonItem<Value>): RadioButtonItem<Value> => ({
  buttonStyle: styles.button,
  textStyle: styles.text,
  inactiveTextStyle: styles.inactiveText,
  ...item,
});

const ticket = () => SvgIcons.blueTicket({ width: ws(33), height: ws(33) });

export const ALL_FEES: FeeRange = [0];

export const feeChoices: readonly RadioButtonItem<FeeRange>[] = [
  choice({ key: 0, textLabel: '全部', value: ALL_FEES }),
  choice({ key: 1, textLabel: '0 - 3', value: [0, 3], getIcon: ticket }),
  choice({ key: 2, textLabel: '4 -20', value: [4, 20], getIcon: ticket }),
  choice({ key: 3, textLabel: '大于20', value: [21], getIcon: ticket }),
];

export const fieldChoices: readonly RadioButtonItem<SortField>[] = [
  choice({ key: 0, textLabel: '参赛人数', value: 'curParticipant' }),
  choice({ key: 1, textLabel: '人数上限', value: 'maxParticipant' }),
  choice({ key: 2, textLabel: '入场费', value: 'entryFee' }),
  choice({ key: 3, textLabel: '奖池数量', value: 'totalPrize' }),
  choice({ key: 4, textLabel: '胜率', value: 'winningPercentage' }),
];

const amount = (name: 'sort-amount-asc' | 'sort-amount-desc') => (isActive: boolean) => (
  <Icon name={name} size={14} color={isActive ? colors.action : colors.light.quiet} />
);

export const directionChoices: readonly RadioButtonItem<SortDirection>[] = [
  choice({
    key: 0,
    textLabel: '由低到高',
    value: 'asc',
    getIcon: amount('sort-amount-asc'),
  }),
  choice({
    key: 1,
    textLabel: '由高到低',
    value: 'desc',
    getIcon: amount('sort-amount-desc'),
  }),
];
