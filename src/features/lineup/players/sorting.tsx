/*
 * Keeps the chosen sort field and order for a list and renders the buttons that change them. The
 * wrapper owns the state and injects it into the list with a setter; the list passes these on to
 * the buttons, whose presses come back through the setter. No records are sorted here: that is
 * left to the wrapped list.
 */
import { type ComponentType, useState } from 'react';
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { SportsIdMap } from '@/foundation/codes/sports';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Icon } from '@/ui/kit/pictures/Icon';
import { fonts, touchSlop } from '@/ui/kit/theme';

export type SortOrder = 'ASC' | 'DESC';

export type SortField = {
  /** The record field to sort by. */
  key: string;
  label: string;
  style?: StyleProp<ViewStyle>;
  /**
   * The order used when the field becomes active; ASC if omitted.
   */
  defaultSortOrder?: SortOrder;
};

/** The props that `addPlayerListSortFields` injects. */
export type SortProps = {
  sortFieldKey?: string;
  sortOrder?: SortOrder;
  selectSortField?: (key: string) => void;
};

type WrapperProps = { sortFields?: readonly SortField[]; defaultSortFieldKey?: string };

/** Wraps a list and holds its sort field and order as state. */
export function addPlayerListSortFields<Props extends object>(
  Widget: ComponentType<Props & SortProps>,
) {
  // Wrap a list once at module level. Wrapping during a render would create a new component type,
  // and React would remount the list and lose its sort state.
  return function SortedPlayerList(props: Omit<Props, keyof SortProps> & WrapperProps) {
    const { sortFields = [], defaultSortFieldKey } = props;
    const orderOf = (wanted?: string): SortOrder =>
      sortFields.find(({ key }) => key === wanted)?.defaultSortOrder ?? 'ASC';
    // Runs at mount only, so later changes to `sortFields` or the default key don't reset the
    // choice. Without a default key the first field is used; a default key that matches no field
    // leaves `key` undefined with ASC.
    const [sort, setSort] = useState(() => {
      const keys = sortFields.map(({ key }) => key);
      const key = defaultSortFieldKey ? keys.find(one => one === defaultSortFieldKey) : keys[0];
      return { key, order: orderOf(key) };
    });
    // The updater form reads the latest state, so two quick presses reverse the order twice. With
    // a DESC default, presses give DESC, ASC, DESC; returning from another field starts at DESC
    // again.
    const selectSortField = (key: string) =>
      setSort(now =>
        now.key === key
          ? { key, order: now.order === 'ASC' ? 'DESC' : 'ASC' }
          : { key, order: orderOf(key) },
      );
    // The injected props come after the spread, so they win over props of the same name.
    return (
      <Widget
        {...(props as unknown as Props)}
        sortFieldKey={sort.key}
        sortOrder={sort.order}
        selectSortField={selectSortField}
      />
    );
  };
}

type ButtonsProps = Pick<SortProps, 'sortFieldKey' | 'sortOrder'> & {
  sortFields?: readonly SortField[];
  sportsId?: number;
  onPress?: (key: string) => void;
};

const orderNames = { ASC: '从低到高', DESC: '从高到低' };

/** Renders one button for each sort field. Projected points exist only for the NBA. */
export const renderSortButtons = ({ sortFields, sportsId, ...state }: ButtonsProps) =>
  (sortFields ?? [])
    .filter(({ key }) => key !== 'projectedFantasyPointsPerGame' || sportsId === SportsIdMap.NBA)
    .map(({ key, label, style }) => {
      // Undefined marks an inactive button, which then has no icon, no order in its label and no
      // selected state.
      const order = state.sortFieldKey === key ? (state.sortOrder ?? 'ASC') : undefined;
      return (
        <Touchable
          key={key}
          aria-label={order ? `${label}，${orderNames[order]}` : label}
          aria-selected={order !== undefined}
          hitSlop={touchSlop(44, 33)}
          style={[styles.button, style]}
          onPress={() => state.onPress?.(key)}
        >
          <Text style={styles.label}>
            {label}{' '}
            {order ? (
              <Icon name={order === 'DESC' ? 'sort-amount-desc' : 'sort-amount-asc'} size={12} />
            ) : null}
          </Text>
        </Touchable>
      );
    });

const styles = StyleSheet.create({
  button: { paddingHorizontal: 12, paddingVertical: 8 },
  label: { ...fonts.semibold, fontSize: 12, lineHeight: 17, color: 'white' },
});
