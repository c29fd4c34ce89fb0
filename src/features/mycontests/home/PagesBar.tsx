import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { width } from '@/foundation/constants';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { renderTag } from '@/ui/kit/contest/tags/tagsBar';
import { colors, fonts, TOUCH_TARGET } from '@/ui/kit/theme';
import { RedDot } from './RedDot';

export const pageLabels = ['未开始', '进行中', '已结束'] as const;

type Props = {
  index: number;
  onPress: (index: number) => void;
  liveCount: number;
  hasCompleted: boolean;
};

/** The labels over the user's contests, with what goes on behind them. */
export function PagesBar({ index, onPress, liveCount, hasCompleted }: Props) {
  const liveMark =
    liveCount > 0 ? renderTag(`${liveCount}`, 0, styles.live, styles.liveCount) : null;
  const completedMark = hasCompleted ? <RedDot style={styles.dot} /> : null;
  const marks = [null, liveMark, completedMark];
  return (
    <ScrollView
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.tabs}
    >
      {pageLabels.map((label, place) => {
        const isActive = place === index;
        return (
          <Touchable
            key={label}
            role="tab"
            aria-label={label}
            aria-selected={isActive}
            hitSlop={slop}
            style={styles.tab}
            onPress={() => onPress(place)}
          >
            <View>
              <Text style={[styles.label, isActive && styles.activeLabel]}>{label}</Text>
              {marks[place]}
            </View>
            <View style={[styles.line, isActive && styles.activeLine]} />
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

const HEIGHT = 40;
const slop = { bottom: TOUCH_TARGET - HEIGHT };

const styles = StyleSheet.create({
  bar: { flexGrow: 0, height: HEIGHT, backgroundColor: colors.dark.card },
  tabs: { minWidth: width },
  tab: { flex: 1, height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  label: { ...fonts.regular, fontSize: 14, color: colors.dark.quiet },
  activeLabel: { ...fonts.semibold, color: colors.dark.text },
  line: { position: 'absolute', bottom: 0, width: 42, height: 1.5 },
  activeLine: { backgroundColor: colors.action },
  live: {
    position: 'absolute',
    top: -3,
    left: '100%',
    width: 'auto',
    minWidth: 18,
    height: 13,
    marginLeft: 3,
    paddingHorizontal: 3,
    backgroundColor: colors.bad,
  },
  liveCount: { ...fonts.numberBold, fontSize: 10, letterSpacing: 0, color: 'white' },
  dot: { top: 0, right: -10 },
});
