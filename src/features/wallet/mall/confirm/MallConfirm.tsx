import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { IsAndroid } from '@/foundation/constants';
import { handleNavBarButtonPress, useNavigatorEvent } from '@/shell/navigation/navigatorEvents';
import type { ScreenProps } from '@/shell/navigation/routes';
import { SubmitFooter } from '@/ui/kit/buttons/SubmitFooter';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import { KeyboardAvoidingWrapper } from '@/ui/kit/forms/KeyboardAvoidingWrapper';
import { useKeyboardTop } from '@/ui/kit/forms/useKeyboardTop';
import { useUserChange } from '@/ui/kit/hooks/useUserChange';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { icons } from '@/ui/kit/registries/icons';
import { Disclaimer } from '@/ui/kit/text/Disclaimer';
import { space } from '@/ui/kit/theme';
import { mallColors } from '../look';
import { MallButton } from '../parts/MallButton';
import { ModalRedeemFlow } from './ModalRedeemFlow';
import { OrderSummary } from './OrderSummary';
import { useConfirmation } from './useConfirmation';
import { useRedemption } from './useRedemption';

const HELP = 'red-pocket-redeem-help';
const helpButton = {
  id: HELP,
  testID: HELP,
  label: '帮助',
  icon: icons.help,
  disableIconTint: true,
};

/** The last step of a redemption: shows the item, price and recipient, and sends the order. */
export function MallConfirm(props: ScreenProps<'Setting.PointsMall.MallConfirm'>) {
  const { item, form, formValues, jump, navigator, toggleModal } = props;
  const { viewModel, remainRedeemCounts, warning, isReady, status, reload } =
    useConfirmation(props);
  const { redeem, isLocked } = useRedemption(item, jump);
  const isKeyboardOpen = useKeyboardTop() !== undefined;
  // The recipient's phone number, account or address is that of the user who opened the screen.
  useUserChange(() => navigator.pop());

  const helpDialog = viewModel?.rightNavButtonType;
  useEffect(() => {
    if (helpDialog) navigator.setButtons({ rightButtons: [helpButton] });
  }, [helpDialog, navigator]);
  useNavigatorEvent(navigator, event =>
    handleNavBarButtonPress(event, HELP, () => toggleModal(helpDialog ?? '')),
  );

  if (!viewModel) return null;
  const { header, wechatFollowView, disclaimer, validateParameters, submitParameters } = viewModel;
  const submit = () => {
    if (validateParameters()) redeem(submitParameters());
  };

  return (
    <View style={styles.screen}>
      <Loadable status={status} hasData={isReady} onRetry={reload} empty="" ground="light">
        <KeyboardAvoidingWrapper behavior="padding">
          <ScrollPage showsVerticalScrollIndicator={false}>
            {header}
            <OrderSummary
              item={item}
              form={form}
              formValues={formValues}
              remainRedeemCounts={remainRedeemCounts}
            />
            {wechatFollowView}
            <View style={styles.notes}>
              {disclaimer ? <Disclaimer content={disclaimer} style={styles.kindNote} /> : null}
              <Disclaimer style={styles.note} />
            </View>
          </ScrollPage>
          {IsAndroid && isKeyboardOpen ? null : (
            <SubmitFooter>
              <MallButton
                label={warning ?? '确认兑换'}
                disabled={isLocked || Boolean(warning)}
                onPress={submit}
              />
            </SubmitFooter>
          )}
        </KeyboardAvoidingWrapper>
      </Loadable>
      <ModalRedeemFlow />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: mallColors.confirmGround },
  notes: { marginVertical: space.xl, gap: 10 },
  kindNote: { marginTop: 0, marginBottom: 0, fontSize: 12, color: mallColors.action },
  note: { marginTop: 0, marginBottom: 0 },
});
