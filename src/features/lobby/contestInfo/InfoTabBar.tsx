import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { onPhone } from '@/ui/kit/contest/units';
import { colors, fonts, TOUCH_TARGET } from '@/ui/kit/theme';

type Props = { labels: readonly string[]; index: number; onPress: (index: number) => void };

/** Equal tabs over the pages of a contest. */
export const InfoTabBar = ({ labels, index, onPress }: Props) => (
  <View role="tablist" style={styles.bar}>
    {labels.map((label, place) => {
      const isActive = place === index;
      return (
        <Touchable
          key={label}
          role="tab"
          aria-selected={isActive}
          style={styles.tab}
          onPress={() => onPress(place)}
        >
          <Text numberOfLines={1} style={[styles.label, isActive && styles.activeLabel]}>
            {label}
          </Text>
          <View style={[styles.line, isActive && styles.activeLine]} />
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: TOUCH_TARGET,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.light.line,
    backgroundColor: colors.light.card,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { ...fonts.regular, fontSize: onPhone(13, 14), color: colors.light.quiet },
  activeLabel: { ...fonts.semibold, color: colors.light.text },
  line: { position: 'absolute', bottom: 0, width: '50%', height: 2, borderRadius: 1 },
  activeLine: { backgroundColor: colors.action },
});
