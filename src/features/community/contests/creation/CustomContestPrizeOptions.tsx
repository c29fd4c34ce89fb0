/*
 * Holds the entry fee, currency and prize split that the creator has chosen and reports them
 * upwards as one wager. The same wager, joined with the number of players and the payout
 * percentage, feeds the summary at the bottom, so what is shown and what is reported can't differ.
 * The currencies on offer are limited to those the contest supports, and splits that need more
 * players are disabled.
 */
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ContestRewardType } from '@/foundation/codes/contests';
import type { CodeDto } from '@/foundation/records';
import { blueTicket, goldCoin } from '@/ui/icons/currency';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Selector } from '@/ui/kit/forms/Selector';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { colors, fonts, space, TOUCH_TARGET, text } from '@/ui/kit/theme';
import { OptionButton } from './OptionButton';
import { PrizeSummary } from './PrizeSummary';
import { entryFees, payoutOptions, type Wager } from './prizes';

type Props = {
  /**
   * The share of the entry fees that is paid out, in percent: at 85, 7 players paying 5 each make
   * a pool of 29.75.
   */
  payoutPercentage: number;
  supportedPayoutRewardTypes?: readonly CodeDto[];
  totalParticipants: number;
  /** Called with the defaults on mount, and with the whole selection after each change. */
  onSelectItem: (wager: Wager) => void;
};

const MARK = { width: 16, height: 16 };

/**
 * The order here is the order on screen, and the first supported entry is the default.
 */
const rewardTypes = [
  {
    id: ContestRewardType.GoldCoin,
    label: '金币奖励',
    icon: goldCoin({ ...MARK, backgroundColor: colors.grounds.prizes }),
  },
  { id: ContestRewardType.Ticket, label: '点券奖励', icon: blueTicket(MARK) },
];

/** Lets the creator choose the entry fee, the prize currency and how the pool is split. */
export function CustomContestPrizeOptions({ totalParticipants, onSelectItem, ...props }: Props) {
  // The list is new on each render, but its entries are the module's own objects. That is why the
  // selected one can be found with === below. Without any supported types the list is empty.
  const currencies = rewardTypes.filter(({ id }) =>
    props.supportedPayoutRewardTypes?.some(supported => supported.id === id),
  );
  const [entryFee, setEntryFee] = useState(entryFees[0]);
  // Holds the payout object itself, and the option buttons compare it by identity. A copy with
  // equal contents would leave no option selected.
  const [prizePayoutDto, setPrizePayoutDto] = useState(payoutOptions[0].payout);
  // Read on mount only. If the supported types change later, the choice stays as it was.
  const [currency, setCurrency] = useState(currencies.at(0));
  // Gold coins are reported when no currency is on offer, though no radio button or icon is shown
  // then.
  const rewardType = currency?.id ?? ContestRewardType.GoldCoin;

  // Gives the wager a new identity only when one of its parts changes, as the effect below runs on
  // identity.
  const wager = useMemo(
    () => ({ entryFee, prizePayoutDto, rewardType }),
    [entryFee, prizePayoutDto, rewardType],
  );
  // onSelectItem must keep its identity between renders. A parent that stores the wager and passes
  // a new function each time would set off this effect again and again.
  useEffect(() => onSelectItem(wager), [wager, onSelectItem]);

  return (
    <ScrollPage contentContainerStyle={styles.content}>
      <Text role="heading" style={styles.heading}>
        入场费
      </Text>
      <View role="radiogroup" style={styles.options}>
        {entryFees.map(fee => (
          <OptionButton
            key={fee}
            isFee
            label={fee}
            isSelected={fee === entryFee}
            onPress={() => setEntryFee(fee)}
          />
        ))}
      </View>
      <View style={styles.split}>
        <Text role="heading" style={[styles.heading, styles.wide]}>
          奖金分配
        </Text>
        <View role="radiogroup" style={styles.currencies}>
          {currencies.map(one => (
            <Touchable
              key={one.id}
              role="radio"
              aria-checked={one === currency}
              style={styles.currency}
              onPress={() => setCurrency(one)}
            >
              <Selector isSelected={one === currency} />
              <Text style={[styles.label, one === currency && styles.selected]}>{one.label}</Text>
              {one.icon}
            </Touchable>
          ))}
        </View>
      </View>
      <View role="radiogroup" style={styles.options}>
        {payoutOptions.map(({ label, minParticipants, payout }) => (
          <OptionButton
            key={label}
            label={label}
            isSelected={payout === prizePayoutDto}
            disabled={totalParticipants < minParticipants}
            onPress={() => setPrizePayoutDto(payout)}
          />
        ))}
      </View>
      <PrizeSummary
        stakes={{
          ...wager,
          participants: totalParticipants,
          payoutPercentage: props.payoutPercentage,
        }}
        icon={currency?.icon}
      />
    </ScrollPage>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: space.l, paddingBottom: space.l },
  heading: { ...text.heading, paddingVertical: space.m, color: colors.light.text },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  split: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  wide: { flexGrow: 1 },
  currencies: { flexDirection: 'row', gap: space.m },
  currency: { height: TOUCH_TARGET, flexDirection: 'row', alignItems: 'center', gap: space.xs },
  label: { ...text.small, color: colors.light.quiet },
  selected: { ...fonts.semibold, color: colors.action },
});
