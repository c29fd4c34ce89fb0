import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { width } from '@/foundation/constants';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { NavBarFilter } from '@/ui/kit/refinement/NavBarFilter';
import { colors, radius, space, TOUCH_TARGET } from '@/ui/kit/theme';
import { palette } from '../palette';
import { useBackCloses } from './useBackCloses';

type Props<Option> = {
  options: readonly Option[];
  columnCount: number;
  renderOption: (option: Option, index: number) => ReactNode;
  /** `onClose` is called right after this. */
  onChoose: (option: Option, index: number) => void;
  onClose: () => void;
  /** The index of the option to highlight. */
  activeIndex?: number;
};

/** A grid of choices over the top of its parent, which it dims. */
export function FilterPanel<Option>(props: Props<Option>) {
  const { options, columnCount, renderOption, onChoose, onClose, activeIndex } = props;
  useBackCloses(onClose);
  // Empty cells fill the last row, so that its choices stay in their columns.
  const cells = Array.from(
    { length: Math.ceil(options.length / columnCount) * columnCount },
    (_, index) => (index < options.length ? `${index}` : null),
  );
  const cellWidth = (width - 2 * space.s) / columnCount - space.xs;

  const renderButton = (_cell: string, index: number) => (
    <Touchable
      aria-selected={activeIndex === undefined ? undefined : index === activeIndex}
      style={[styles.cell, { width: cellWidth }, index === activeIndex && styles.active]}
      onPress={() => {
        onChoose(options[index], index);
        onClose();
      }}
    >
      {renderOption(options[index], index)}
    </Touchable>
  );
  return (
    <NavBarFilter
      showAnimation
      options={cells}
      columnCount={columnCount}
      renderButton={renderButton}
      filterContainerStyle={styles.panel}
      rowStyle={styles.row}
      outsideFilterStyle={styles.outside}
      onOutsideFilterPress={onClose}
    />
  );
}

const styles = StyleSheet.create({
  panel: { paddingHorizontal: space.s, paddingVertical: space.s, backgroundColor: palette.panel },
  row: { justifyContent: 'flex-start', gap: space.xs, marginVertical: 2 },
  cell: {
    height: TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.m,
    backgroundColor: colors.dark.card,
  },
  active: { backgroundColor: colors.action },
  outside: { backgroundColor: palette.dim },
});
