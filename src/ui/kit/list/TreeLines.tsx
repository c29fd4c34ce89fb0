import { type ColorValue, StyleSheet, View } from 'react-native';
import { IsIOS } from '@/foundation/constants';
import { colors } from '../theme';

type Props = { heights: number[]; color?: ColorValue; width?: number; left?: number };

/** One line down to the middle of the last row, with a branch and a dot for each row. */
export function TreeLines({ heights, color = colors.dark.line, width = 25, left = 15 }: Props) {
  const column = { width: width + 20 };
  if (!heights.length) return <View style={column} />;
  const total = heights.reduce((sum, height) => sum + height, 0);
  const last = heights[heights.length - 1];
  const branches = heights.slice(0, -1);
  return (
    <View style={column}>
      <View
        style={[
          styles.trunk,
          { left, width: width + 1, height: total - last / 2, borderColor: color },
        ]}
      >
        {branches.map((height, row) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: branches have no id and never move
          <View key={row} style={[styles.branch, { height }]}>
            <View style={{ height: 1, width: width + 1, backgroundColor: color }} />
          </View>
        ))}
      </View>
      <View style={styles.dots}>
        {heights.map((height, row) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: dots have no id and never move
          <View key={row} style={[styles.place, { height }]}>
            <View style={styles.dot} />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  trunk: {
    position: 'absolute',
    top: 0,
    borderLeftWidth: 1,
    borderBottomWidth: 1,
    borderBottomLeftRadius: IsIOS ? 6 : 0,
  },
  branch: { justifyContent: 'center' },
  dots: { position: 'absolute', top: 0, right: 0, width: 8 },
  place: { alignItems: 'center', justifyContent: 'center' },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: '#575c6f' },
});
