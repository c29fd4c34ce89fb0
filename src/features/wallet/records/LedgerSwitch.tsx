import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, fonts, radius, TOUCH_TARGET } from '@/ui/kit/theme';

export const SWITCH_BAR_HEIGHT = 65;

const labels = ['点券明细', '金币明细'];

type Props = { index: number; onChange: (index: number) => void };

/** The tabs of the ledger's two pages. They overlay the list, whose rows scroll beneath them. */
export function LedgerSwitch({ index, onChange }: Props) {
  return (
    <View role="tablist" style={styles.bar}>
      {labels.map((label, page) => (
        <Touchable
          key={label}
          role="tab"
          aria-selected={page === index}
          style={styles.target}
          onPress={() => onChange(page)}
        >
          <View
            style={[
              styles.segment,
              page === 0 ? styles.left : styles.right,
              page === index && styles.active,
            ]}
          >
            <Text style={[styles.label, page === index && styles.activeLabel]}>{label}</Text>
          </View>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: SWITCH_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255,255,255,0.85)',
  },
  target: { height: TOUCH_TARGET, justifyContent: 'center' },
  segment: {
    width: 95,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.action,
    backgroundColor: colors.light.card,
  },
  left: { borderTopLeftRadius: radius.s, borderBottomLeftRadius: radius.s },
  right: { borderTopRightRadius: radius.s, borderBottomRightRadius: radius.s },
  active: { backgroundColor: colors.action },
  label: { ...fonts.regular, fontSize: 13, color: colors.action },
  activeLabel: { color: colors.onAction },
});
