import { Image, StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { IsSmallPhone } from '@/foundation/constants';
import { selectResult } from '@/service/selectors';
import { toggleModal } from '@/service/state/commonUI';
import { Confirmation } from '@/shell/modals/Confirmation';
import { ModalShowServiceProtocol } from '@/shell/modals/ModalShowServiceProtocol';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, space, touchSlop } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';

const selectDetail = selectResult('getContestDetail');

type Props = {
  contestId?: number;
  entryFee: number;
  costCoupon: number;
  costTicket: number;
  costCoin?: number;
  joinedTimes?: number;
  totalAvailableTimes?: number;
  onOk: () => void;
  onCloseBeforeAction: () => void;
};

type CostProps = { icon: 'coupon-light' | 'ticket' | 'coin-gold'; name: string; cost: number };

const Cost = ({ icon, name, cost }: CostProps) => (
  <View style={styles.cost}>
    <Image
      source={icons[icon]}
      resizeMode="contain"
      style={[styles.icon, icon === 'ticket' && styles.ticket]}
    />
    <Text style={styles.name}>{name}</Text>
    <Text style={styles.amount}>{cost === 0 ? 0 : -cost}</Text>
  </View>
);

/** Asks the user to confirm an entry's cost, in gold coins or split into coupons and tickets. */
export function SubmitLineupConfirmation(props: Props) {
  const { entryFee, costCoupon, costTicket, costCoin = 0, totalAvailableTimes } = props;
  // After a sign-in this dialog can open before the contest has loaded again with the user's count.
  const { payload: detail } = useSelector(selectDetail);
  const loadedTimes = detail?.id === props.contestId ? detail?.userEntryCount : undefined;
  const joinedTimes = loadedTimes ?? props.joinedTimes;
  const dispatch = useDispatch();
  const usesCoupons = costCoupon > 0;
  const usesCoins = costCoin > 0;
  const usesTickets = costTicket > 0 || !(usesCoupons || usesCoins);
  const showsEntries = joinedTimes != null && !!totalAvailableTimes;
  const isCompact = !(usesCoupons && usesTickets) && !showsEntries;

  const terms = (
    <View style={styles.terms}>
      <Text style={styles.agreement}>点击【确认】代表我已同意</Text>
      <Touchable
        role="link"
        hitSlop={touchSlop(90, 16)}
        onPress={() => dispatch(toggleModal(ModalShowServiceProtocol.Type))}
      >
        <Text style={styles.link}>《团队服务条款》</Text>
      </Touchable>
    </View>
  );
  return (
    <Confirmation
      title="确认创建"
      containerStyle={isCompact ? styles.compactCard : styles.card}
      childrenContainerStyle={styles.body}
      onCloseBeforeAction={props.onCloseBeforeAction}
      onOk={props.onOk}
      bottomContent={terms}
    >
      <Text style={styles.fee}>
        入场费{' '}
        <Text style={styles.dark}>
          {entryFee}
          {usesCoins ? '金币' : '点券'}
        </Text>
      </Text>
      <View style={[styles.board, isCompact && styles.compactBoard]}>
        {usesCoupons ? <Cost icon="coupon-light" name="参赛券" cost={costCoupon} /> : null}
        {usesTickets ? <Cost icon="ticket" name="点券" cost={costTicket} /> : null}
        {usesCoins ? <Cost icon="coin-gold" name="金币" cost={costCoin} /> : null}
        {showsEntries ? (
          <Text style={styles.entries}>
            已参赛{' '}
            <Text style={styles.dark}>
              {joinedTimes}/{totalAvailableTimes}
            </Text>
            次
          </Text>
        ) : null}
      </View>
      <ModalShowServiceProtocol />
    </Confirmation>
  );
}

const styles = StyleSheet.create({
  card: { height: 'auto', minHeight: ws(678) },
  compactCard: { height: 'auto', minHeight: ws(IsSmallPhone ? 630 : 616) },
  body: { flex: undefined, flexGrow: 1 },
  fee: { ...fonts.regular, fontSize: 14, color: colors.light.quiet },
  dark: { color: colors.light.text },
  board: {
    alignSelf: 'stretch',
    minHeight: ws(212),
    paddingVertical: space.m,
    marginTop: space.m,
    paddingHorizontal: space.l,
    justifyContent: 'center',
    gap: ws(20),
    backgroundColor: '#EFF5FF',
  },
  compactBoard: { minHeight: ws(150) },
  cost: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 15, height: 15, marginRight: space.s },
  ticket: { tintColor: colors.ticket },
  name: { ...fonts.regular, flex: 1, fontSize: 14, color: colors.light.text },
  amount: { ...fonts.numberBold, fontSize: 18, color: colors.light.text },
  entries: {
    ...fonts.regular,
    paddingTop: ws(20),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.light.line,
    fontSize: 12,
    color: colors.light.quiet,
  },
  terms: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    marginBottom: space.m,
  },
  agreement: { ...fonts.regular, fontSize: 11, lineHeight: 16, color: colors.light.quiet },
  link: { ...fonts.regular, fontSize: 11, lineHeight: 16, color: '#006bba' },
});
