import { StyleSheet, View } from 'react-native';
import { BOTTOM_INSET, MODAL_PADDING_TOP } from '@/foundation/constants';
import type { ContestDto } from '@/foundation/records';
import { InScreenDialog } from '@/shell/modals/InScreenDialog';
import { DialogType } from '@/shell/modals/modalTypes';
import { useCloseDialog } from '@/shell/modals/useCloseDialog';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Backdrop } from '@/ui/kit/feedback/Backdrop';
import { Icon } from '@/ui/kit/pictures/Icon';
import { colors, space, TOUCH_TARGET } from '@/ui/kit/theme';
import { ContestTerms } from './ContestTerms';

/** A contest's games and prizes, over the dimmed screen. */
export function ModalContestSetting({ contest }: { contest: ContestDto }) {
  const close = useCloseDialog();
  return (
    <InScreenDialog id={ModalContestSetting.Type}>
      <Backdrop hasCloseButton color={colors.backdrop} onPress={close} />
      <View style={styles.content}>
        <ContestTerms contest={contest} />
      </View>
      <Touchable aria-label="关闭" style={styles.close} onPress={close}>
        <Icon name="times-circle" size={28} color={colors.dark.quiet} />
      </Touchable>
    </InScreenDialog>
  );
}

ModalContestSetting.Type = DialogType.ContestSetting;

const styles = StyleSheet.create({
  content: { flex: 1, marginTop: MODAL_PADDING_TOP, marginHorizontal: 15 },
  close: {
    height: TOUCH_TARGET,
    marginTop: space.m,
    marginBottom: space.l + BOTTOM_INSET,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
