import { StyleSheet, View } from 'react-native';
import { space } from '@/ui/kit/theme';
import { CodeField, ErrorLine, FormPage, PhoneField, SubmitButton } from './fields';
import { useAuthForm } from './useAuthForm';

type Props = {
  title: string;
  button: string;
  onSubmit: () => void;
  /** Called when an input gets the focus or a code is requested. */
  onBegin?: () => void;
};

/** The form for a phone number and its SMS code. */
export function CodePage({ title, button, onSubmit, onBegin }: Props) {
  const { form, isBusy } = useAuthForm();
  return (
    <FormPage title={title}>
      <PhoneField onFocus={onBegin} accessibilityLabel="acc-txtinput-phonenumber-1" />
      <View style={styles.gap} />
      <CodeField onFocus={onBegin} />
      <ErrorLine />
      <SubmitButton
        label={button}
        accessibilityLabel="acc-btn-login-submit"
        disabled={isBusy || !form.phone || !form.vcode}
        onPress={onSubmit}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({ gap: { height: space.s } });
