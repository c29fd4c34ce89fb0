import { ScrollView, StyleSheet, Text } from 'react-native';
import { AuthDialogMode } from '@/foundation/codes/account';
import { userProtocol } from '@/foundation/legalTexts';
import { colors, fonts, space } from '@/ui/kit/theme';
import { FIELD_WIDTH, FormPage } from './fields';
import { looks } from './modes';

const TITLE = 74;

export const ProtocolPage = () => (
  <FormPage title="Zembrix 用户使用协议">
    <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
      <Text style={styles.text}>{userProtocol.trim()}</Text>
    </ScrollView>
  </FormPage>
);

const styles = StyleSheet.create({
  scroll: { width: FIELD_WIDTH, height: looks[AuthDialogMode.UserProtocol].height - TITLE },
  content: { paddingBottom: space.xl },
  text: { ...fonts.regular, fontSize: 11, lineHeight: 18, color: colors.light.text },
});
