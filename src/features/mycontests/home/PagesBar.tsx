import { StyleSheet } from 'react-native';
import { renderTag } from '@/ui/kit/contest/tags/tagsBar';
import { TabBar } from '@/ui/kit/tabs/TabBar';
import { colors, fonts } from '@/ui/kit/theme';
import { RedDot } from './RedDot';

export const pageLabels = ['未开始', '进行中', '已结束'] as const;

type Props = {
  index: number;
  onPress: (index: number) => void;
  liveCount: number;
  hasCompleted: boolean;
};

/** The tabs of the three pages, with the live count and the completed page's red dot. */
export function PagesBar({ index, onPress, liveCount, hasCompleted }: Props) {
  const liveMark =
    liveCount > 0 ? renderTag(`${liveCount}`, 0, styles.live, styles.liveCount) : null;
  const completedMark = hasCompleted ? <RedDot style={styles.dot} /> : null;
  const marks = [null, liveMark, completedMark];
  const tabs = pageLabels.map((label, page) => ({ label, mark: marks[page] }));
  return <TabBar height={40} tabs={tabs} index={index} onPress={onPress} lineStyle={styles.line} />;
}

const styles = StyleSheet.create({
  line: { height: 1.5 },
  live: {
    top: -3,
    width: 'auto',
    minWidth: 18,
    height: 13,
    marginLeft: 3,
    paddingHorizontal: 3,
    backgroundColor: colors.bad,
  },
  liveCount: { ...fonts.numberBold, fontSize: 10, letterSpacing: 0, color: 'white' },
  dot: { top: 0, left: 2 },
});
