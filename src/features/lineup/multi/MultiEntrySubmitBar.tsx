import { Image, type ImageStyle, type StyleProp, StyleSheet, Text, View } from 'react-native';
import { numToThousandth } from '@/foundation/helpers';
import { getTotalCost } from '@/foundation/lineupRules';
import type { ContestDto } from '@/foundation/records';
import { Button } from '@/ui/kit/buttons/Button';
import { SubmitFooter } from '@/ui/kit/buttons/SubmitFooter';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, space } from '@/ui/kit/theme';

type Props = {
  /** The user's tickets; `currentPromotionPoint` is their coupons. */
  currentPoint?: number;
  currentPromotionPoint?: number;
  selectedContests: readonly ContestDto[];
  disableJoinButton?: boolean;
  onJoinButtonPressed: () => void;
  styleCouponIcon?: StyleProp<ImageStyle>;
  styleTicketIcon?: StyleProp<ImageStyle>;
};

function getLabel(contests: readonly ContestDto[], coupons?: number, tickets?: number): string {
  if (!contests.length) return '立即加入';
  const { totalCostCoupon, totalCostTicket } = getTotalCost(contests, coupons, tickets);
  const inCoupons = totalCostCoupon > 0 ? `${totalCostCoupon}参赛券+` : '';
  return `共${inCoupons}${totalCostTicket}点券 立即加入`;
}

/** Shows the user's balances, and the cost of the selected contests on the submit button. */
export function MultiEntrySubmitBar(props: Props) {
  const { currentPoint = 0, currentPromotionPoint = 0, selectedContests } = props;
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
      </View>
      <SubmitFooter style={styles.footer}>
        <Button
          disabled={props.disableJoinButton || !selectedContests.length}
          onPress={props.onJoinButtonPressed}
        >
          {getLabel(selectedContests, props.currentPromotionPoint, props.currentPoint)}
        </Button>
      </SubmitFooter>
    </View>
  );
}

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
