/*
 * Shows rows that slide aside to reveal a delete action, with a small stateful list so that
 * deleting and pressing have a visible effect.
 */
import { useState } from 'react';
import { ScrollView, Text } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { SlideAsideRow } from '@/ui/kit/list/SlideAsideRow';
import { colors, space, text } from '@/ui/kit/theme';
import { type Group, Sample } from '../Sample';
import { longName } from '../samples';

function Rows() {
  // The name is both the React key and what deletion filters by, so names must stay unique: a
  // repeated one would vanish together with its twin.
  const [names, setNames] = useState(['勒布朗·詹姆斯', longName, '斯蒂芬·库里', '', '凯文·杜兰特']);
  // Starts undefined, which equals no name, not even the empty one, so no row has a tick at first.
  const [pressed, setPressed] = useState<string>();
  return (
    <ScrollView>
      {names.map(name => (
        <SlideAsideRow
          key={name}
          actionTitle="删除"
          showsHint={name === '勒布朗·詹姆斯'}
          onAction={() => setNames(names.filter(other => other !== name))}
        >
          <Touchable style={row} onPress={() => setPressed(name)}>
            <Text numberOfLines={1} style={[text.body, { color: colors.light.text }]}>
              {name === pressed ? `✓ ${name}` : name}
            </Text>
          </Touchable>
        </SlideAsideRow>
      ))}
    </ScrollView>
  );
}

/**
 * Used by `Rows` above, which is fine because it is read only on rendering, after the module has
 * been evaluated.
 */
const row = { height: 56, justifyContent: 'center', paddingHorizontal: space.l } as const;

export const slideAside: Group = {
  name: 'slideAside',
  samples: [
    [
      'SlideAsideRow: drag a row to the left; the first shows the hint',
      <Sample key="" ground="light" height={200}>
        <Rows />
      </Sample>,
    ],
  ],
};
