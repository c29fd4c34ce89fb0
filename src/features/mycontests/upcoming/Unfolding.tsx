/*
 * Tracks whether the group under a card is expanded, and provides the button that switches it. The
 * state is kept twice: in React state, which drives the rendering, and in the `unfolded` set from
 * the context, which outlives the row and lets a remounted one start as it was left. `toggle`
 * keeps the two in step and also tells the tree, so the caller must attach `tree` to its
 * `TreeView`.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TwoStateButton } from '@/ui/kit/buttons/TwoStateButton';
import type { TreeViewHandle } from '@/ui/kit/list/TreeView';
import { Icon } from '@/ui/kit/pictures/Icon';
import { colors, radius, TOUCH_TARGET } from '@/ui/kit/theme';
import type { RowContext } from './rowContext';

/** The expanded state of the group under a card's header. */
export function useUnfolding(key: string, { unfolded }: RowContext) {
  const tree = useRef<TreeViewHandle>(null);
  // The set is read only on the first render, so a mounted row must not be given another group's
  // key.
  const [isOpen, setIsOpen] = useState(unfolded.has(key));
  // A group's rows aren't rendered until it is first expanded.
  const [wasOpen, setWasOpen] = useState(isOpen);
  const toggle = () => {
    // Changing the set renders nothing by itself; the state update below does that.
    if (isOpen) unfolded.delete(key);
    else unfolded.add(key);
    tree.current?.toggleExpand();
    setIsOpen(!isOpen);
    // This never goes back to false, so the rows stay mounted while the group is closed.
    setWasOpen(true);
  };
  return { tree, isOpen, wasOpen, toggle };
}

type Props = { isOpen: boolean; onToggle: () => void };

/**
 * `status` is true for a closed group, hence the down arrow under `renderTrue`. The label names
 * what a press will do, not the current state.
 */
export const UnfoldButton = ({ isOpen, onToggle }: Props) => (
  <TwoStateButton
    aria-label={isOpen ? '收起' : '展开'}
    aria-expanded={isOpen}
    status={!isOpen}
    renderTrue={() => <Angle name="angle-down" />}
    renderFalse={() => <Angle name="angle-up" isOpen />}
    onPressHandler={onToggle}
    style={styles.button}
  />
);

const Angle = ({ name, isOpen }: { name: 'angle-down' | 'angle-up'; isOpen?: boolean }) => (
  <View style={[styles.square, isOpen && styles.open]}>
    <Icon name={name} size={18} color="white" />
  </View>
);

const styles = StyleSheet.create({
  button: {
    width: TOUCH_TARGET,
    height: TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
  square: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.s,
    backgroundColor: colors.dark.line,
  },
  open: { backgroundColor: colors.action },
});
