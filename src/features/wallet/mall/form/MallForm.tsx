import { useState } from 'react';
import type { ScreenProps } from '@/shell/navigation/routes';
import { SubmitFooter } from '@/ui/kit/buttons/SubmitFooter';
import { Form, type FormValue } from '@/ui/kit/forms/Form';
import { KeyboardAvoidingWrapper } from '@/ui/kit/forms/KeyboardAvoidingWrapper';
import { useToast } from '@/ui/kit/hooks/useToast';
import { useUserChange } from '@/ui/kit/hooks/useUserChange';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { MallButton } from '../parts/MallButton';

/** The delivery form of an item: a postal address or a QQ number. */
export function MallForm(props: ScreenProps<'Setting.PointsMall.MallForm'>) {
  const { item, form, formTitle, onValidateForm, onSubmit, renderHeader, jump, navigator } = props;
  const toast = useToast();
  const [value, setValue] = useState<FormValue>({});
  useUserChange(() => navigator.pop());

  const onSubmitButtonPress = () => {
    const message = onValidateForm(form, value);
    if (message) return toast(message);
    // Hide an earlier validation toast, which would cover the confirmation screen.
    props.toggleErrorInfo({ visible: false });
    onSubmit({ item, value, form, jump });
  };

  return (
    <KeyboardAvoidingWrapper behavior="padding">
      <ScrollPage showsVerticalScrollIndicator={false}>
        {renderHeader(item)}
        <Form type={form} formTitle={formTitle} value={value} onChange={setValue} />
      </ScrollPage>
      <SubmitFooter>
        <MallButton label="立即兑换" onPress={onSubmitButtonPress} />
      </SubmitFooter>
    </KeyboardAvoidingWrapper>
  );
}
