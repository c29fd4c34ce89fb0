import { useEffect, useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { GENERAL_HTTP_ERROR } from '@/foundation/appConstants';
import { typedText } from '@/foundation/textWidth';
import { sendFeedbacks } from '@/service/endpoints/account';
import { handleNavBarButtonPress, useNavigatorEvent } from '@/shell/navigation/navigatorEvents';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useSubmit } from '@/shell/screen/useSubmit';
import { KeyboardAvoidingWrapper } from '@/ui/kit/forms/KeyboardAvoidingWrapper';
import { useToast } from '@/ui/kit/hooks/useToast';
import { useUserChange } from '@/ui/kit/hooks/useUserChange';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { colors, fieldFocus, fonts, space, text } from '@/ui/kit/theme';

const submitButton = { id: 'submit', testID: 'submit', title: '提交', buttonFontSize: 13 };

/** Sends a problem or a suggestion to the operator. Guests can write too. */
export function Feedbacks({ navigator }: ScreenProps<'Setting.Feedbacks'>) {
  const toast = useToast();
  const [problem, setProblem] = useState('');
  const [contact, setContact] = useState('');
  const [isSent, setIsSent] = useState(false);
  const { send, isBusy } = useSubmit(sendFeedbacks, {
    doneText: '提交成功！谢谢您的反馈',
    onDone: () => {
      setIsSent(true);
      navigator.pop();
    },
    // A request that got no service token fails without a toast of its own.
    onFailed: ({ message }) => toast(message || GENERAL_HTTP_ERROR),
  });

  useUserChange(() => navigator.pop());

  const submitFeedbacks = () => {
    const feedbacks = typedText(problem).trim();
    if (feedbacks) send({ contactInfo: typedText(contact).trim(), feedbacks });
    else toast('问题／建议不能为空');
  };
  const disabled = isBusy || isSent;
  useEffect(() => {
    navigator.setButtons({ rightButtons: [{ ...submitButton, disabled }] });
  }, [navigator, disabled]);
  useNavigatorEvent(navigator, event =>
    handleNavBarButtonPress(event, submitButton.id, submitFeedbacks),
  );

  return (
    <KeyboardAvoidingWrapper behavior="padding" style={styles.page}>
      <ScrollPage contentContainerStyle={styles.content}>
        <TextInput
          aria-label="问题或建议"
          multiline
          maxLength={500}
          value={problem}
          placeholder="说说您遇到的问题或建议"
          placeholderTextColor={colors.dark.quiet}
          autoCapitalize="none"
          style={[styles.input, styles.problem]}
          onChangeText={setProblem}
        />
        <Text style={styles.caption}>请留下联系方式，如有需要我们会联系您</Text>
        <View style={styles.line}>
          <Text style={styles.label}>联系方式</Text>
          <TextInput
            aria-label="联系方式"
            maxLength={30}
            value={contact}
            placeholder="邮箱／QQ"
            placeholderTextColor={colors.dark.quiet}
            autoCapitalize="none"
            autoCorrect={false}
            returnKeyType="done"
            style={[styles.input, styles.contact]}
            onChangeText={setContact}
          />
        </View>
      </ScrollPage>
    </KeyboardAvoidingWrapper>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.light.ground },
  content: { paddingVertical: space.m },
  input: { ...fonts.regular, ...fieldFocus, fontSize: 14, color: colors.light.text },
  problem: {
    height: 150,
    paddingHorizontal: space.l,
    paddingTop: space.m,
    paddingBottom: space.m,
    textAlignVertical: 'top',
    backgroundColor: colors.light.card,
  },
  caption: {
    ...text.small,
    marginTop: space.l,
    marginBottom: space.s,
    marginHorizontal: space.l,
    color: colors.light.quiet,
  },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.l,
    paddingHorizontal: space.l,
    backgroundColor: colors.light.card,
  },
  label: { ...text.body, flexShrink: 0, color: colors.light.text },
  contact: { flex: 1, minWidth: 0, height: 50, padding: 0 },
});
