/*
 * Shows tab bars that respond to presses, with marks, icons, long or empty labels and more tabs
 * than fit.
 */
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { Icon } from '@/ui/kit/pictures/Icon';
import { TabBar } from '@/ui/kit/tabs/TabBar';
import { colors } from '@/ui/kit/theme';
import { type Group, Sample } from '../Sample';
import { longName } from '../samples';

/**
 * Holds the chosen index, since `TabBar` is told its index from outside. `index` follows the
 * spread so that the state wins over the prop.
 */
function Bar(props: Omit<ComponentProps<typeof TabBar>, 'onPress'>) {
  // The prop only sets the starting tab; changing it later has no effect on a mounted bar.
  const [index, setIndex] = useState(props.index);
  return (
    <Sample>
      <TabBar {...props} index={index} onPress={setIndex} />
    </Sample>
  );
}

const mark = <View style={{ width: 8, height: 8, borderRadius: 4, backgroundColor: colors.bad }} />;
const icon = <Icon name="trophy" size={16} color={colors.prize} />;
/**
 * Eight tabs, so the starting index 6 is the seventh, near the far end.
 */
const teams = ['湖人', '凯尔特人', '勇士', '森林狼', '独行侠', '开拓者', '雄鹿', '热火'];

export const tabs: Group = {
  name: 'tabs',
  samples: [
    [
      'TabBar with a mark and another line',
      <Bar
        key=""
        index={0}
        tabs={['未开始', { label: '已结束', mark }]}
        lineStyle={{ height: 1.5, backgroundColor: colors.accent }}
      />,
    ],
    [
      'Light: an icon, a long label and none',
      <Bar key="" ground="light" index={1} tabs={[{ label: '篮球', icon }, longName, '']} />,
    ],
    [
      'Scrollable, with a far tab active',
      <Bar key="" ground="light" isScrollable index={6} tabs={teams} />,
    ],
  ],
};
