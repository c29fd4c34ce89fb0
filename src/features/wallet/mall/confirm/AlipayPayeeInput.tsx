import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, Text, type TextInput, View } from 'react-native';
import { typedText } from '@/foundation/textWidth';
import { announce } from '@/platform/announce';
import { colors, space } from '@/ui/kit/theme';
import { mallColors, viewModelStyles } from '../look';
import { PayeeChoice } from './PayeeChoice';
import { PayeeField } from './PayeeField';
import { isAlipayAccount, isChineseName, type Payee, payeeError } from './payee';

export type AlipayPayeeInputHandle = {
  /** Also marks the first invalid field. */
  validateParameters: () => boolean;
  submitParameters: () => { alipayOrderRequest: Payee };
};

type Props = { lastPayee?: Payee; ref: Ref<AlipayPayeeInputHandle> };

/** The payee of an Alipay red pocket: the last one used, or a newly entered account and name. */
export function AlipayPayeeInput({ lastPayee, ref }: Props) {
  const [useOldAccount, setUseOldAccount] = useState(lastPayee !== undefined);
  const [accountText, setAccountText] = useState('');
  const account = typedText(accountText);
  const [realName, setRealName] = useState('');
  const [isValidAccount, setIsValidAccount] = useState(true);
  const [isValidRealName, setIsValidRealName] = useState(true);
  const nameField = useRef<TextInput>(null);
  const oldPayee = useOldAccount ? lastPayee : undefined;

  const validateAccount = () => {
    setIsValidAccount(isAlipayAccount(account));
    return isAlipayAccount(account);
  };
  const validateRealName = () => {
    setIsValidRealName(isChineseName(realName));
    return isChineseName(realName);
  };
  useImperativeHandle(ref, () => ({
    validateParameters: () => {
      if (oldPayee || (validateAccount() && validateRealName())) return true;
      announce(payeeError(isAlipayAccount(account), isChineseName(realName)));
      return false;
    },
    submitParameters: () => ({
      alipayOrderRequest: oldPayee ?? {
        payeeType: 'ALIPAY_LOGONID',
        payeeAccount: account,
        payeeRealName: realName,
      },
    }),
  }));

  return (
    <View style={styles.input}>
      {lastPayee ? (
        <View role="radiogroup">
          <View style={styles.lastPayee}>
            <PayeeChoice
              label="使用最近一次兑换账号"
              isChosen={useOldAccount}
              onChoose={() => setUseOldAccount(true)}
            />
            {oldPayee ? (
              <Text style={styles.oldName}>
                {`${oldPayee.payeeAccount}\u00a0${oldPayee.payeeRealName}`}
              </Text>
            ) : null}
          </View>
          <PayeeChoice
            label="使用其它支付宝账号"
            isChosen={!useOldAccount}
            onChoose={() => setUseOldAccount(false)}
          />
        </View>
      ) : (
        <Text style={[viewModelStyles.text, viewModelStyles.bold]}>请输入提取到的支付宝账号</Text>
      )}
      {oldPayee ? null : (
        <>
          <PayeeField
            label="支付宝账号"
            value={accountText}
            returnKeyType="next"
            submitBehavior="submit"
            onChangeText={setAccountText}
            onFocus={() => setIsValidAccount(true)}
            onBlur={() => account && validateAccount()}
            onSubmitEditing={() => nameField.current?.focus()}
          />
          <PayeeField
            ref={nameField}
            label={'姓\u3000\u3000\u3000名'}
            value={realName}
            returnKeyType="done"
            onChangeText={setRealName}
            onFocus={() => setIsValidRealName(true)}
            onBlur={() => realName && validateRealName()}
          />
          <Text aria-live="polite" style={styles.error}>
            {payeeError(isValidAccount, isValidRealName)}
          </Text>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  input: { paddingTop: space.xl, paddingHorizontal: space.xl },
  lastPayee: {
    paddingVertical: space.xs,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: mallColors.line,
  },
  oldName: { marginLeft: space.xxl, marginBottom: space.s, fontSize: 13, color: mallColors.body },
  // The error line keeps its height when empty, so that the layout doesn't jump.
  error: { minHeight: 16, marginTop: space.s, fontSize: 11, color: colors.bad },
});
