import { StyleSheet, Text, View } from 'react-native';
import { nodataCoupon } from '@/ui/icons/currency';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, fonts, TOUCH_TARGET } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';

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
  area: { alignSelf: 'center', alignItems: 'center', marginTop: ws(150) },
  button: {
    minWidth: ws(490),
    height: Math.max(ws(96), TOUCH_TARGET),
    marginTop: ws(50),
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: colors.good,
  },
  label: { ...fonts.medium, fontSize: 17, letterSpacing: 4, color: colors.onAction },
});
