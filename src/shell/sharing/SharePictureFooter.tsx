/*
 * Renders a right-aligned row of slogan texts with a QR code beside them. The build setting for
 * the download link decides whether the code and its caption appear; the caller only picks the
 * caption's background colour.
 */
import { StyleSheet, Text, View } from 'react-native';
import { buildSettings } from '@/platform/buildSettings';
import { fonts, space } from '@/ui/kit/theme';
import { DownloadCode } from './DownloadCode';

/** The app's slogan and download code at the foot of a shared picture. */
export function SharePictureFooter({ labelColor }: { labelColor: string }) {
  // Undefined or empty hides the caption and the code together, so the caption never asks for a
  // press on a missing code.
  const link = buildSettings.DOWNLOAD_SHORT_LINK;
  return (
    <View style={styles.footer}>
      <View style={styles.slogan}>
        <Text style={styles.name}>Zembrix范特西体育互动平台</Text>
        <Text style={styles.claim}>数据竞技，体育迷的真战场！</Text>
        {link ? (
          <Text style={[styles.download, { backgroundColor: labelColor }]}>长按识别下载</Text>
        ) : null}
      </View>
      {link ? <DownloadCode link={link} /> : null}
    </View>
  );
}

/**
 * Only the text column may shrink, so in a narrow row its lines wrap while the code keeps its
 * size.
 */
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
});
