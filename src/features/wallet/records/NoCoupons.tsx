import { StyleSheet, Text, View } from 'react-native';
import { widthScale } from '@/foundation/constants';
import { nodataCoupon } from '@/ui/icons/currency';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, fonts, TOUCH_TARGET } from '@/ui/kit/theme';

export function NoCoupons({ onInvite }: { onInvite: () => void }) {
  return (
    <Touchable style={styles.area} onPress={onInvite}>
      {nodataCoupon()}
      <View style={styles.button}>
        <Text style={styles.label}>邀请好友 免费拿券!</Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  area: { alignSelf: 'center', alignItems: 'center', marginTop: 150 * widthScale },
  button: {
    minWidth: 490 * widthScale,
    height: Math.max(96 * widthScale, TOUCH_TARGET),
    marginTop: 50 * widthScale,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: colors.good,
  },
  label: { ...fonts.medium, fontSize: 17, letterSpacing: 4, color: colors.onAction },
});
