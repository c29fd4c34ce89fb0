import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { IsSmallPhone, width } from '@/foundation/constants';
import { isValidPhoneNumber } from '@/foundation/helpers';
import { colors } from '@/ui/kit/theme';
import { hs, ws } from '@/ui/kit/units';
import { SingleFieldInput, type SingleFieldInputHandle } from '../form/SingleFieldInput';
import { HEADER_HEIGHT, mallColors } from '../look';

type Props = { phone?: string; inputRef: Ref<SingleFieldInputHandle> };

/** The input for the phone number to top up, prefilled with the user's own. */
export function PhoneHeader({ phone, inputRef }: Props) {
  return (
    <View style={styles.band}>
      <SingleFieldInput
        ref={inputRef}
        defaultValue={phone}
        validate={isValidPhoneNumber}
        descriptionWhenValid="充值手机号"
        descriptionWhenInvalid="请输入正确的手机号"
        accessibilityLabel="acc-txtinput-phonenumber-1"
        style={styles.field}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { height: HEADER_HEIGHT, justifyContent: 'center', backgroundColor: mallColors.action },
  field: {
    width: width - ws(150),
    height: hs(122),
    padding: 0,
    borderRadius: 8,
    backgroundColor: colors.light.card,
    color: colors.light.text,
    fontSize: IsSmallPhone ? 24 : 28,
    letterSpacing: 5,
    textAlign: 'center',
  },
});
