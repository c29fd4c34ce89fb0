import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Icon } from '@/ui/kit/pictures/Icon';
import { colors, fonts, radius, space, TOUCH_TARGET, touchSlop } from '@/ui/kit/theme';

/** An arrow without a handler is disabled. */
type Props = { label: string; onPrevious?: () => void; onNext?: () => void };

const HEIGHT = 36;
const GROUND = '#282C3D';

export const DateStepper = ({ label, onPrevious, onNext }: Props) => (
  <View style={styles.row}>
    {renderArrow('前一天', 'angle-left', onPrevious)}
    <Text role="heading" numberOfLines={1} style={styles.label}>
      {label}
    </Text>
    {renderArrow('后一天', 'angle-right', onNext)}
  </View>
);

const renderArrow = (label: string, glyph: 'angle-left' | 'angle-right', onPress?: () => void) => (
  <Touchable
    aria-label={label}
    disabled={!onPress}
    hitSlop={touchSlop(TOUCH_TARGET, HEIGHT)}
    style={styles.arrow}
    onPress={onPress}
  >
    <Icon name={glyph} size={24} color={onPress ? colors.dark.quiet : GROUND} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 10,
    marginBottom: space.s,
    borderRadius: radius.m,
    backgroundColor: GROUND,
  },
  arrow: { width: 64, height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  label: { ...fonts.medium, flex: 1, fontSize: 14, textAlign: 'center', color: colors.dark.text },
});
