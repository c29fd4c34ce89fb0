import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { width } from '@/foundation/constants';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { colors, fonts, text } from '@/ui/kit/theme';
import { hs } from '@/ui/kit/units';

type Props = { pages: { name: string; page: ReactNode }[]; style?: StyleProp<ViewStyle> };

export const TAB_BOX_WIDTH = width - 30;

/** A bordered box with a tab row. Only the active page is mounted. */
export function AnswerPagesTabBox({ pages, style }: Props) {
  const [chosen, setChosen] = useState(0);
  const active = chosen < pages.length ? chosen : 0;
  return (
    <View style={[styles.box, style]}>
      <View role="tablist" style={styles.tabs}>
        {pages.map(({ name }, index) => (
          <Touchable
            key={name}
            role="tab"
            aria-selected={index === active}
            disabled={index === active}
            style={[styles.tab, index > 0 && styles.divided]}
            onPress={() => setChosen(index)}
          >
            <Text style={[styles.name, index === active && styles.activeName]}>{name}</Text>
          </Touchable>
        ))}
      </View>
      {pages[active].page}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: TAB_BOX_WIDTH,
    alignSelf: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.light.line,
  },
  tabs: { flexDirection: 'row', height: hs(80) },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  divided: { borderLeftWidth: 1, borderColor: colors.light.line },
  name: { ...text.body, color: colors.light.quiet },
  activeName: { ...fonts.semibold, color: colors.light.text },
});
