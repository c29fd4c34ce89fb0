import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { InScreenDialog } from '@/shell/modals/InScreenDialog';
import { DialogType } from '@/shell/modals/modalTypes';
import { useCloseDialog } from '@/shell/modals/useCloseDialog';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { useBottomInset } from '@/ui/kit/insets/bottomEdge';
import { colors } from '@/ui/kit/theme';

/** The bottom sheet of the editing screen. A tap above it closes it. */
export function ModalUserInfo({ children }: { children: ReactNode }) {
  const close = useCloseDialog();
  const paddingBottom = useBottomInset();
  return (
    <InScreenDialog id={ModalUserInfo.Type} animationType="slide">
      <Touchable aria-label="关闭" style={styles.above} onPress={close} />
      <View style={[styles.sheet, { paddingBottom }]}>{children}</View>
    </InScreenDialog>
  );
}

ModalUserInfo.Type = DialogType.UserInfo;

const styles = StyleSheet.create({
  above: { flex: 1 },
  sheet: { backgroundColor: colors.light.card, boxShadow: '0 -2px 12px rgba(31,34,48,0.15)' },
});
