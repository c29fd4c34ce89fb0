import { StyleSheet, Text, View } from 'react-native';
import { Gradients } from '@/ui/icons/gradients';
import { TabStyleMenu } from '@/ui/kit/tabs/TabStyleMenu';
import { colors, space, TOUCH_TARGET, text } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { palette } from '../palette';
import { IconTabBar } from '../widgets/IconTabBar';
import type { RankingSelection } from './useRankingSelection';

const STRIP_HEIGHT = 54;

/** Turns off the menu's analytics event: `useRankingSelection` tracks the whole selection. */
const skipTracking = () => {};

/** The strip of sports and the table's column headers. */
export function RankingHeader({ selection }: { selection: RankingSelection }) {
  const { category, subcategory, sport } = selection;
  const { sportCategories, subcategories } = category;
  const menuItems = subcategories.map(({ label }, key) => ({ key, textLabel: label })).reverse();
  return (
    <View>
      <IconTabBar
        key={category.label}
        tabs={sportCategories}
        index={sportCategories.indexOf(sport)}
        onPress={selection.chooseSport}
        style={styles.strip}
      />
      <View style={styles.fade}>
        {Gradients.getSvgBar({ width: ws(34), height: STRIP_HEIGHT, stopColor: palette.strip })}
      </View>
      <View style={styles.heads}>
        <Text style={styles.head}>排名</Text>
        {subcategories.length > 1 ? (
          <TabStyleMenu
            items={menuItems}
            activeKey={subcategories.indexOf(subcategory)}
            onPress={key => selection.chooseSubcategory(subcategories[Number(key)])}
            overrideGATrack={skipTracking}
          />
        ) : (
          <Text style={styles.head}>{subcategory.label}</Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { height: STRIP_HEIGHT, paddingLeft: space.xs, backgroundColor: palette.strip },
  fade: { position: 'absolute', left: 0, top: 0, pointerEvents: 'none' },
  heads: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: TOUCH_TARGET,
    paddingHorizontal: space.l,
    backgroundColor: colors.dark.card,
  },
  head: { ...text.small, color: colors.dark.quiet },
});
