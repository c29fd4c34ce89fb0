/*
 * Shows the balances that matter for an entry above a button labelled with the total cost. The bar
 * computes that cost from the selection and balances in its props, and keeps no state. It only
 * reports the press: the checks for a sufficient balance are left to the parent.
 */
import { Image, type ImageStyle, type StyleProp, StyleSheet, Text, View } from 'react-native';
import { numToThousandth } from '@/foundation/helpers';
import { getTotalCost, type TotalCost } from '@/foundation/lineupRules';
import type { ContestDto } from '@/foundation/records';
import { Button } from '@/ui/kit/buttons/Button';
import { SubmitFooter } from '@/ui/kit/buttons/SubmitFooter';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, space } from '@/ui/kit/theme';

type Props = {
  /** The user's tickets, coupons and gold coins. */
  currentPoint?: number;
  currentPromotionPoint?: number;
  currentRedeemablePoint?: number;
  selectedContests: readonly ContestDto[];
  /**
   * Adds to the bar's own rule, which disables the button whenever nothing is selected.
   */
  disableJoinButton?: boolean;
  onJoinButtonPressed: () => void;
  styleCouponIcon?: StyleProp<ImageStyle>;
  styleTicketIcon?: StyleProp<ImageStyle>;
};

/**
 * Joins the costs above zero with "+". 2 coupons and 3 tickets give "共2参赛券+3点券 立即加入", and 50 coins
 * alone give "共50金币 立即加入".
 */
function getLabel({ totalCostCoupon, totalCostTicket, totalCostCoin }: TotalCost): string {
  // Tickets are also named when they are zero, unless coins are due. A free selection thus reads
  // "共0点券 立即加入" and not an empty sum.
  const inTickets = totalCostTicket > 0 || totalCostCoin === 0;
  const parts = [
    totalCostCoupon > 0 && `${totalCostCoupon}参赛券`,
    inTickets && `${totalCostTicket}点券`,
    totalCostCoin > 0 && `${totalCostCoin}金币`,
  ];
  return `共${parts.filter(Boolean).join('+')} 立即加入`;
}

/** Shows the user's balances, and the cost of the selected contests on the submit button. */
export function MultiEntrySubmitBar(props: Props) {
  // The zero defaults are for display. The cost below is computed from the props as they came,
  // where an unknown balance is still undefined.
  const { currentPoint = 0, currentPromotionPoint = 0, selectedContests } = props;
  const cost = getTotalCost(selectedContests, props.currentPromotionPoint, props.currentPoint);
  // Coupons appear only if the user has some, and gold coins only if the selection costs some.
  // Tickets are shown in either case, even at 0. With nothing selected the button drops the cost
  // from its label.
  return (
    <View style={styles.bar}>
      <View style={styles.balance}>
        <Text style={styles.text}>您的余额</Text>
        {currentPromotionPoint > 0 ? (
          <>
            <Image
              source={icons['coupon-light']}
              resizeMode="contain"
              style={[styles.icon, props.styleCouponIcon]}
            />
            <Text style={styles.amount}>{numToThousandth(currentPromotionPoint)}</Text>
            <Text style={styles.text}>+</Text>
          </>
        ) : null}
        <Image
          source={icons.ticket}
          resizeMode="contain"
          style={[styles.icon, styles.ticket, props.styleTicketIcon]}
        />
        <Text style={styles.amount}>{numToThousandth(currentPoint)}</Text>
        {cost.totalCostCoin > 0 ? (
          <>
            <Text style={styles.text}>+</Text>
            <Image source={icons['coin-gold']} resizeMode="contain" style={styles.icon} />
            <Text style={styles.amount}>{numToThousandth(props.currentRedeemablePoint ?? 0)}</Text>
          </>
        ) : null}
      </View>
      <SubmitFooter style={styles.footer}>
        <Button
          disabled={props.disableJoinButton || !selectedContests.length}
          onPress={props.onJoinButtonPressed}
        >
          {selectedContests.length ? getLabel(cost) : '立即加入'}
        </Button>
      </SubmitFooter>
    </View>
  );
}

/**
 * The bar itself carries the elevation, which draws the shadow on Android. The footer sets its own
 * to 0, so no second shadow falls inside the bar.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: colors.light.card, elevation: 30 },
  balance: {
    flexDirection: 'row',
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
  },
  text: { ...fonts.regular, fontSize: 12, lineHeight: 17, color: colors.light.quiet },
  icon: { width: 15, height: 15 },
  ticket: { tintColor: colors.ticket },
  amount: { ...fonts.numberBold, fontSize: 14, color: colors.light.text },
  footer: { height: 68, paddingTop: 0, elevation: 0 },
});
