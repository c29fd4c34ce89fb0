import { useState } from 'react';
import { Image, StyleSheet, Text, TextInput, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { width } from '@/foundation/constants';
import { typedText } from '@/foundation/textWidth';
import { announce } from '@/platform/announce';
import { validateContestPassword } from '@/service/endpoints/contests';
import { selectContestPasswordWarning } from '@/service/selectors';
import { showPasswordPrompt } from '@/service/state/popupUI';
import { SvgIconBox, SvgIcons } from '@/ui/icons';
import { Button } from '@/ui/kit/buttons/Button';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Backdrop } from '@/ui/kit/feedback/Backdrop';
import { KeyboardAvoidingWrapper } from '@/ui/kit/forms/KeyboardAvoidingWrapper';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fieldFocus, fonts, radius, space, TOUCH_TARGET, text } from '@/ui/kit/theme';
import type { ScreenProps } from '../navigation/routes';
import { TouchShield } from '../screen/TouchShield';
import { useSubmit } from '../screen/useSubmit';

const LONGEST_CODE = 25;

/** Asks for the code of a locked contest. The caller closes the prompt after a success. */
export function ModalPasswordPrompt({ contestId, onSuccess }: ScreenProps<'Modal.PasswordPrompt'>) {
  const dispatch = useDispatch();
  const warning = useSelector(selectContestPasswordWarning);
  const [code, setCode] = useState('');
  const close = () => dispatch(showPasswordPrompt({ visible: false }));
  const { send } = useSubmit(validateContestPassword, {
    onDone: (_, { inviteCode }) => onSuccess?.(String(inviteCode)),
    onFailed: ({ message }) => message && announce(message),
  });
  const enter = () => {
    if (code && contestId !== undefined) send({ contestId, inviteCode: typedText(code) });
  };

  return (
    <TouchShield style={styles.page}>
      <Backdrop onPress={close} />
      <KeyboardAvoidingWrapper>
        {/* Only the field and the button take touches; a tap anywhere else closes the prompt. */}
        <View style={styles.column} pointerEvents="box-none">
          <View style={styles.card} pointerEvents="box-none">
            <View style={styles.field}>
              <SvgIconBox svgFn={SvgIcons.passwordKeyIcon} width={15} height={30} />
              <TextInput
                style={styles.input}
                value={code}
                onChangeText={setCode}
                placeholder="请输入密码"
                placeholderTextColor={colors.light.quiet}
                accessibilityLabel="acc-txtinput-contest-password"
                maxLength={LONGEST_CODE}
                autoFocus
                autoCapitalize="none"
                autoCorrect={false}
                autoComplete="off"
              />
              <Touchable
                aria-label="清除"
                style={[styles.clear, !code && styles.nothing]}
                disabled={!code}
                onPress={() => setCode('')}
              >
                <Image source={icons['x-clear-field']} style={styles.cross} />
              </Touchable>
            </View>
            <View style={styles.row}>
              <Button
                style={styles.button}
                disabledStyle={styles.button}
                disabled={!code}
                onPress={enter}
              >
                进入
              </Button>
            </View>
            {warning ? (
              <View style={styles.warning} pointerEvents="none">
                <Image source={icons.warn} style={styles.sign} />
                <Text role="alert" style={styles.warningText}>
                  {warning}
                </Text>
              </View>
            ) : null}
          </View>
          <View style={styles.badge} pointerEvents="none">
            <SvgIconBox svgFn={SvgIcons.passwordLockIcon} width={BADGE - 12} height={BADGE - 12} />
          </View>
        </View>
      </KeyboardAvoidingWrapper>
    </TouchShield>
  );
}

const BADGE = 68;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  column: { alignItems: 'center', paddingTop: BADGE / 2 },
  card: {
    width: Math.min(width - 2 * space.xl, 340),
    paddingTop: BADGE / 2 + space.l,
    paddingHorizontal: space.l,
    paddingBottom: space.xl,
    borderRadius: radius.l,
    backgroundColor: colors.light.card,
  },
  badge: {
    position: 'absolute',
    top: 0,
    width: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE / 2.6,
    backgroundColor: colors.light.card,
  },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    paddingLeft: space.m,
    borderWidth: 1,
    borderColor: colors.light.line,
    borderRadius: radius.m,
    backgroundColor: colors.light.ground,
  },
  input: {
    ...fonts.regular,
    ...fieldFocus,
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    marginLeft: space.xs,
    fontSize: 16,
    textAlign: 'center',
    color: colors.light.text,
  },
  clear: {
    width: TOUCH_TARGET,
    height: TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
  nothing: { opacity: 0 },
  cross: { width: 16, height: 16 },
  row: { flexDirection: 'row', marginTop: space.l },
  button: { height: 48, marginHorizontal: 0, borderRadius: radius.m },
  warning: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: space.m,
  },
  sign: { width: 12, height: 12, marginRight: space.xs },
  warningText: { ...text.small, flexShrink: 1, fontSize: 13, color: colors.bad },
});
