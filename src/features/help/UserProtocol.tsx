import { StyleSheet, Text } from 'react-native';
import { IsSmallPhone } from '@/foundation/constants';
import { userProtocol } from '@/foundation/legalTexts';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { colors, fonts } from '@/ui/kit/theme';

/** The terms of service that a user accepts by registering. */
export const UserProtocol = () => (
  <ScrollPage style={styles.page} contentContainerStyle={styles.content}>
    <Text style={styles.text}>{userProtocol}</Text>
  </ScrollPage>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.light.card },
  content: { paddingHorizontal: 40, paddingVertical: 20 },
  text: {
    ...fonts.regular,
    fontSize: IsSmallPhone ? 12 : 14,
    lineHeight: IsSmallPhone ? 20 : 25,
    color: colors.light.text,
  },
});
