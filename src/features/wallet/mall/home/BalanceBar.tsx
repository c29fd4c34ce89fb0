import { StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { selectIsSignedIn, selectUserInfo } from '@/service/selectors';
import { startLoginSaga } from '@/service/state/auth';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, radius, space, touchSlop } from '@/ui/kit/theme';
import { mallColors } from '../look';
import { Coins } from '../parts/Coins';

export const BALANCE_BAR_HEIGHT = 40;

/** Pinned over the top of the mall's list. */
export function BalanceBar() {
  const dispatch = useDispatch();
  const isSignedIn = useSelector(selectIsSignedIn);
  const coins = useSelector(selectUserInfo).currentRedeemablePoint;
  return (
    <View style={styles.bar}>
      <Text style={styles.label}>我的金币</Text>
      {isSignedIn ? (
        <Coins amount={coins} textStyle={styles.balance} />
      ) : (
        <Touchable
          aria-label="acc-btn-login-3"
          accessibilityHint="登录"
          hitSlop={touchSlop(48, 24)}
          style={styles.signIn}
          onPress={() => dispatch(startLoginSaga())}
        >
          <Text style={styles.signInLabel}>登录</Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: BALANCE_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    backgroundColor: 'rgba(238,240,245,0.88)',
  },
  label: { fontSize: 12, color: mallColors.body },
  balance: { fontSize: 16 },
  signIn: {
    height: 24,
    justifyContent: 'center',
    paddingHorizontal: space.m,
    borderRadius: radius.s,
    backgroundColor: mallColors.action,
  },
  signInLabel: { fontSize: 12, color: colors.onAction },
});
