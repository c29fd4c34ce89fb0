import { StyleSheet, Text, View } from 'react-native';
import type { PurchasableItemDto } from '@/foundation/records';
import { FORM_LABEL_PADDING, FORM_ROW_HEIGHT } from '@/ui/kit/forms/Form';
import { colors, radius, space } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { mallColors } from '../look';
import { Coins } from '../parts/Coins';
import { RemotePicture } from '../parts/RemotePicture';

export function MallFormHeader({ purchasableItem }: { purchasableItem: PurchasableItemDto }) {
  const { iconUrl, name, points } = purchasableItem;
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <RemotePicture uri={iconUrl} style={styles.picture} />
        <Text numberOfLines={3} style={styles.name}>
          {name}
        </Text>
      </View>
      <View style={styles.row}>
        <Text style={styles.label}>需支付金币</Text>
        <Coins amount={points} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { borderBottomWidth: space.m, borderBottomColor: colors.light.ground },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    minHeight: FORM_ROW_HEIGHT,
    paddingHorizontal: FORM_LABEL_PADDING,
    borderBottomWidth: 1,
    borderBottomColor: mallColors.line,
  },
  picture: {
    width: ws(230),
    height: ws(140),
    marginVertical: FORM_LABEL_PADDING,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: radius.s,
    borderColor: '#CDD1DA',
  },
  name: { flex: 1, fontSize: 14, color: '#666666' },
  label: { flex: 1, fontSize: 14, fontWeight: 'bold', color: mallColors.body },
});
