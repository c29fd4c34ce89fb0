import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Icon } from '@/ui/kit/pictures/Icon';
import { colors, radius, space, text, touchSlop } from '@/ui/kit/theme';

type Props = { name: string; isFilled?: boolean; onRemove?: () => void };

/** A tag's name in a rounded frame, with a remove button if `onRemove` is given. */
export const TagChip = ({ name, isFilled, onRemove }: Props) => (
  <View style={[styles.chip, isFilled && styles.filled]}>
    <Text style={[styles.name, onRemove && styles.chosen, isFilled && styles.onFilled]}>
      {name}
    </Text>
    {onRemove ? (
      <Touchable
        aria-label={`移除${name}`}
        hitSlop={touchSlop(HEIGHT)}
        style={styles.remove}
        onPress={onRemove}
      >
        <View style={styles.cross}>
          <Icon name="times" size={12} color={colors.light.card} />
        </View>
      </Touchable>
    ) : null}
  </View>
);

const HEIGHT = 25;
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEIGHT,
    paddingHorizontal: space.m,
    borderRadius: radius.round,
    borderWidth: 1,
    borderColor: colors.light.line,
  },
  filled: { borderColor: colors.light.text, backgroundColor: colors.light.text },
  name: { ...text.small, color: colors.light.quiet },
  chosen: { color: colors.light.text },
  onFilled: { color: colors.light.card },
  remove: { ...centred, width: HEIGHT, height: HEIGHT, marginLeft: 2, marginRight: -space.m },
  cross: {
    ...centred,
    width: 17,
    height: 17,
    borderRadius: radius.round,
    backgroundColor: colors.light.text,
  },
});
