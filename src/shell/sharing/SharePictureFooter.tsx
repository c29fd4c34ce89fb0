import { Image, StyleSheet, Text, View } from 'react-native';
import { ws } from '@/ui/kit/contest/units';
import { fonts, space } from '@/ui/kit/theme';

/** The app's slogan and download code at the foot of a shared picture. */
export const SharePictureFooter = ({ labelColor }: { labelColor: string }) => (
  <View style={styles.footer}>
    <View style={styles.slogan}>
      <Text style={styles.name}>Zembrix范特西体育互动平台</Text>
      <Text style={styles.claim}>数据竞技，体育迷的真战场！</Text>
      <Text style={[styles.download, { backgroundColor: labelColor }]}>长按识别下载</Text>
    </View>
    <Image source={require('@/assets/zembrix-qr.png')} style={styles.code} />
  </View>
);

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    padding: space.l,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: space.m,
  },
  slogan: { flexShrink: 1, alignItems: 'flex-end', gap: space.xs },
  name: { ...fonts.semibold, fontSize: 13, lineHeight: 18, color: 'white', textAlign: 'right' },
  // White rather than grey, because some lineup maps extend behind the footer.
  claim: { ...fonts.regular, fontSize: 11, lineHeight: 16, color: 'white' },
  download: {
    ...fonts.regular,
    paddingHorizontal: space.s,
    fontSize: 11,
    lineHeight: 20,
    color: 'white',
  },
  code: { width: ws(205), height: ws(205) },
});
