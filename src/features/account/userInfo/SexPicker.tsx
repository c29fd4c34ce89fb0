import { StyleSheet, Text, View } from 'react-native';
import { SexMap } from '@/foundation/codes/account';
import { UserInfoUtils } from '@/foundation/helpers';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Selector } from '@/ui/kit/forms/Selector';
import { colors, space, text } from '@/ui/kit/theme';

type Props = { value?: number; onValueChange: (sex: SexMap) => void };

/** Uses radio rows because a picker wheel can't show that nothing is selected. */
export const SexPicker = ({ value, onValueChange }: Props) => (
  <View role="radiogroup" aria-label="性别">
    {[SexMap.Other, SexMap.Male, SexMap.Female].map(sex => (
      <Touchable
        key={sex}
        role="radio"
        aria-label={UserInfoUtils.getSexZhFromSexKey(sex)}
        aria-checked={sex === value}
        style={styles.row}
        onPress={() => onValueChange(sex)}
      >
        <Text style={[styles.label, sex === value && styles.chosen]}>
          {UserInfoUtils.getSexZhFromSexKey(sex)}
        </Text>
        {sex === value ? <Selector isSelected checkIconRadius={10} iconSize={12} /> : null}
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    height: 54,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: space.xl,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.light.line,
  },
  label: { ...text.heading, color: colors.light.text },
  chosen: { color: colors.action },
});
