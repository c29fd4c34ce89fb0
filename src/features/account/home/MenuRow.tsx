import { StyleSheet, Text, View } from 'react-native';
import { pageMargin } from '@/foundation/constants';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Icon } from '@/ui/kit/pictures/Icon';
import { colors, radius, space, text } from '@/ui/kit/theme';

type Props = { label: string; note?: string; onPress: () => void };

export const MenuRow = ({ label, note, onPress }: Props) => (
  <Touchable
    aria-label={[label, note].filter(Boolean).join('，')}
    style={styles.row}
    onPress={onPress}
  >
    <Text style={styles.label}>{label}</Text>
    {note ? (
      <View style={styles.pill}>
        <Text style={styles.note}>{note}</Text>
      </View>
    ) : null}
    <Icon name="angle-right" size={20} color={colors.dark.quiet} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    marginHorizontal: pageMargin,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.dark.line,
  },
  label: { ...text.small, flex: 1, color: colors.dark.text },
  pill: {
    marginRight: space.m,
    paddingHorizontal: space.s,
    paddingVertical: 2,
    borderRadius: radius.round,
    backgroundColor: colors.dark.line,
  },
  note: { ...text.small, color: colors.prize },
});
