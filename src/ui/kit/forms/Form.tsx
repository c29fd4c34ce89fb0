import { memo } from 'react';
import {
  Keyboard,
  type KeyboardTypeOptions,
  type ReturnKeyTypeOptions,
  StyleSheet,
  Text,
  TextInput,
  View,
} from 'react-native';
import { width } from '@/foundation/constants';
import { colors, fieldFocus, fonts } from '../theme';
import { ws } from '../units';

/** Exported so that other pages can align with a form's rows. */
export const FORM_ROW_HEIGHT = ws(100);
export const FORM_LABEL_PADDING = ws(30);

export const BasicNonEmptyValidator = (text?: string | null): boolean => Boolean(text?.trim());

export type FormFieldSpec = {
  /** The field's name in the form's value. */
  id: string;
  placeholder?: string;
  keyboardType?: KeyboardTypeOptions;
  returnKeyType?: ReturnKeyTypeOptions;
  multiline?: boolean;
};

export type FormValue = Readonly<Record<string, string | undefined>>;

type Props = {
  formTitle?: string;
  type: readonly FormFieldSpec[];
  value?: FormValue;
  onChange: (value: FormValue) => void;
};

/** A column of text fields. The owner stores the value and passes it back. */
export const Form = memo(function Form({ formTitle, type, value, onChange }: Props) {
  return (
    <View role="form" style={styles.form}>
      {formTitle ? (
        <View style={styles.row}>
          <Text role="heading" style={styles.title}>
            {formTitle}
          </Text>
        </View>
      ) : null}
      {type.map(({ id, placeholder, multiline = false, ...keyboard }) => (
        <View key={id} style={styles.row}>
          <TextInput
            aria-label={placeholder}
            placeholder={placeholder}
            placeholderTextColor="#cccccc"
            keyboardType={keyboard.keyboardType ?? 'default'}
            returnKeyType={keyboard.returnKeyType ?? 'done'}
            multiline={multiline}
            clearButtonMode="while-editing"
            underlineColorAndroid="transparent"
            defaultValue={value?.[id]}
            style={styles.field}
            onChangeText={text => onChange({ ...value, [id]: text })}
            onKeyPress={({ nativeEvent }) => {
              if (multiline && nativeEvent.key === 'Enter') Keyboard.dismiss();
            }}
          />
        </View>
      ))}
    </View>
  );
});

/** The line height, used to align a multiline field's first line with a single-line field. */
const LINE = 18;

const styles = StyleSheet.create({
  form: { backgroundColor: colors.light.card },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width,
    minHeight: FORM_ROW_HEIGHT,
    borderBottomWidth: 1,
    borderBottomColor: colors.lines.form,
  },
  title: {
    fontSize: 14,
    fontWeight: 'bold',
    color: colors.greys.body,
    paddingLeft: FORM_LABEL_PADDING,
  },
  field: {
    ...fonts.regular,
    ...fieldFocus,
    flex: 1,
    minHeight: FORM_ROW_HEIGHT,
    lineHeight: LINE,
    paddingVertical: (FORM_ROW_HEIGHT - LINE) / 2,
    fontSize: 13,
    color: colors.greys.ink,
    letterSpacing: 1.3,
    paddingHorizontal: FORM_LABEL_PADDING,
  },
});
