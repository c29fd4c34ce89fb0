/*
 * Tells the user how many tickets the selected contests cost beyond the balance, and offers a
 * recharge. The amount is worked out on each render from the selection and balances in the props,
 * so it follows a balance that changes while the dialog is open.
 */
import { Image, type ImageStyle, type StyleProp, StyleSheet, Text, View } from 'react-native';
import { getTotalCost } from '@/foundation/lineupRules';
import type { ContestDto } from '@/foundation/records';
import type { Navigator } from '@/platform/navigation/types';
import { ModalConfirm } from '@/shell/modals/ModalConfirm';
import { jumpToAddFunds } from '@/shell/modals/show';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, space } from '@/ui/kit/theme';

type Props = {
  navigator: Navigator;
  toggleModal: (id: string) => void;
  currentPoint?: number;
  currentPromotionPoint?: number;
  height: number;
  confirmType: string;
  selectedContests: readonly ContestDto[];
  styleTicketIcon?: StyleProp<ImageStyle>;
};

/** Shows how many tickets are missing. It stays open during a recharge and closes on success. */
export function InsufficientTicketsDialog(props: Props) {
  const { navigator, toggleModal, selectedContests, confirmType } = props;
  // Cancelling, closing and the callback given to jumpToAddFunds share this one way out.
  const close = () => toggleModal('');
  // The coupons go in before the tickets. Both are plain numbers, so swapping them would still
  // compile and give a wrong amount.
  const { ticketsMissing } = getTotalCost(
    selectedContests,
    props.currentPromotionPoint,
    props.currentPoint,
  );
  // With keepOpen, pressing the recharge button isn't meant to dismiss the dialog. For that reason
  // onOk passes close on to jumpToAddFunds and doesn't call it itself.
  return (
    <ModalConfirm
      confirmType={confirmType}
      contentStyle={{ height: props.height }}
      okText="快速充值"
      keepOpen
      onOk={() => jumpToAddFunds(navigator, close)}
      onCancel={close}
      onClose={close}
    >
      <Text style={styles.title}>账户剩余点券不足</Text>
      <View style={styles.line}>
        <Text style={styles.text}>还差 {ticketsMissing}</Text>
        <Image
          source={icons.ticket}
          resizeMode="contain"
          style={[styles.icon, props.styleTicketIcon]}
        />
      </View>
    </ModalConfirm>
  );
}

const styles = StyleSheet.create({
  title: { ...fonts.semibold, fontSize: 18, lineHeight: 26, color: colors.light.text },
  line: { flexDirection: 'row', alignItems: 'center', marginTop: space.m, gap: space.xs },
  text: { ...fonts.regular, fontSize: 14, lineHeight: 20, color: colors.light.text },
  icon: { width: 15, height: 15, tintColor: colors.ticket },
});
