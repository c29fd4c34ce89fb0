import type { Ref } from 'react';
import { StyleSheet, Text, TextInput, type TextInputProps, View } from 'react-native';
import { IsSmallPhone } from '@/foundation/constants';
import { colors, fieldFocus } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { mallColors } from '../look';

type Props = TextInputProps & { label: string; ref?: Ref<TextInput> };

export function PayeeField({ label, ...input }: Props) {
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <TextInput
        aria-label={label.replace(/\s/g, '')}
        autoCorrect={false}
        autoCapitalize="none"
        clearButtonMode="while-editing"
        underlineColorAndroid="transparent"
        style={styles.field}
        {...input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { minWidth: ws(150), fontSize: IsSmallPhone ? 11 : 12, color: mallColors.body },
  field: {
    ...fieldFocus,
    flex: 1,
    minWidth: 0,
    height: 40,
    fontSize: 14,
    color: colors.light.text,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: mallColors.body,
  },
});
