import { StyleSheet, Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { toggleModal } from '@/service/state/commonUI';
import { InScreenDialog } from '@/shell/modals/InScreenDialog';
import { useCloseDialog } from '@/shell/modals/useCloseDialog';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, text } from '@/ui/kit/theme';
import { AddFundActivityAgreement } from './AddFundActivityAgreement';

const AGREEMENT = 'addFund.activity.agreement';

/** The line under the pay button while the recharge activity runs, and the agreement it links to. */
export function ActivityConsent() {
  const dispatch = useDispatch();
  const close = useCloseDialog();
  return (
    <View style={styles.line}>
      <Text style={styles.consent}>点击立即充值，即表示您已经同意</Text>
      <Touchable role="link" style={styles.link} onPress={() => dispatch(toggleModal(AGREEMENT))}>
        <Text style={styles.title}>《充值活动协议》</Text>
      </Touchable>
      <InScreenDialog id={AGREEMENT} animationType="slide">
        <AddFundActivityAgreement closeModal={close} />
      </InScreenDialog>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  consent: { ...text.small, color: colors.light.quiet },
  // The link's touch area extends down, not up, so that a near miss doesn't press the pay button.
  link: { paddingTop: 8, paddingBottom: 19, marginBottom: -11 },
  title: { ...text.small, color: colors.bad },
});
