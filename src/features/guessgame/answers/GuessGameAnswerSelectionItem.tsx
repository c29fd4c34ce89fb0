import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Selector } from '@/ui/kit/forms/Selector';
import { colors } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';

type Props = {
  content?: ReactNode;
  secondContent?: ReactNode;
  selected?: boolean;
  lockedAnswer?: boolean;
  onPress?: () => void;
};

/** One tile of the grid of answers. */
export function GuessGameAnswerSelectionItem({ selected = false, lockedAnswer, ...props }: Props) {
  return (
    <Touchable
      role="radio"
      aria-checked={selected}
      style={[styles.tile, selected && !lockedAnswer && styles.picked]}
      onPress={props.onPress}
    >
      <View style={styles.content}>{props.content}</View>
      <View style={styles.second}>{props.secondContent}</View>
      {selected ? <Selector isSelected style={styles.tick} selectedStye={styles.fill} /> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: ws(336),
    height: ws(350),
    marginBottom: ws(24),
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.light.line,
    backgroundColor: colors.light.card,
  },
  picked: { borderColor: colors.action },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: ws(28),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.light.line,
  },
  second: { height: ws(102), alignItems: 'center', justifyContent: 'center' },
  tick: { position: 'absolute', top: ws(16), right: ws(16) },
  fill: { backgroundColor: colors.accent },
});
