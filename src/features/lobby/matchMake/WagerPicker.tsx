import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import type { ContestTemplateDto } from '@/foundation/records';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { NoData, NoDataTheme } from '@/ui/kit/feedback/NoData';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, radius, space, text } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { Heading } from './Heading';

type Props = {
  showNoData: boolean;
  items: readonly ContestTemplateDto[];
  /** How many matches of the chosen slate wait for an opponent. */
  contestTotalCount: number;
  selectedIndex: number;
  onSelectItem: (index: number) => void;
  /** Rendered under the wagers. */
  children?: ReactNode;
};

/** Lets the user pick a wager. Each shows the winner's prize and the entry fee. */
export function WagerPicker({ items, selectedIndex, onSelectItem, ...props }: Props) {
  if (props.showNoData) {
    const picture = require('@/assets/noNewsData.png');
    return <NoData theme={NoDataTheme.Light} imageSource={picture} text="暂无数据" />;
  }
  return (
    <ScrollPage contentContainerStyle={styles.content}>
      <Heading ground="light" title="设置奖池" note={`${props.contestTotalCount}\u00a0场待匹配`} />
      <View role="radiogroup" style={styles.wagers}>
        {items.map(({ id, entryFee, amount, rewardType }, index) => {
          if (!entryFee) return null;
          const isSelected = index === selectedIndex;
          return (
            <Touchable
              key={id}
              role="radio"
              aria-checked={isSelected}
              style={styles.wager}
              onPress={() => onSelectItem(index)}
            >
              <View style={[styles.disc, isSelected && styles.selectedDisc]}>
                <Text numberOfLines={1} style={[styles.amount, isSelected && styles.selected]}>
                  {amount}
                </Text>
                <Text style={[styles.quiet, isSelected && styles.selected]}>
                  {rewardType?.name}
                </Text>
              </View>
              <View style={styles.fee}>
                <Image source={icons.ticket} resizeMode="contain" style={styles.ticket} />
                <Text style={styles.quiet}>{entryFee}点券</Text>
              </View>
            </Touchable>
          );
        })}
      </View>
      {props.children}
    </ScrollPage>
  );
}

const DISC = ws(160);

const styles = StyleSheet.create({
  content: { paddingVertical: space.l },
  wagers: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: space.l },
  wager: { width: '33.3%', alignItems: 'center', gap: space.s, marginTop: space.l },
  disc: {
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.light.line,
    borderRadius: radius.round,
  },
  selectedDisc: { borderColor: colors.action, backgroundColor: colors.action },
  amount: { ...fonts.numberBold, fontSize: ws(56), color: colors.light.text },
  quiet: { ...text.small, color: colors.light.quiet },
  selected: { color: colors.onAction },
  fee: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingHorizontal: space.s,
    paddingVertical: 2,
    borderRadius: radius.round,
    backgroundColor: colors.light.ground,
  },
  ticket: { width: 12, height: 12, tintColor: colors.light.quiet },
});
