import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { NAVBAR_HEIGHT } from '@/foundation/constants';
import { getEarliestStartTimeForAllSports } from '@/service/endpoints/community';
import { selectResult } from '@/service/selectors';
import { NavBarFilter } from '@/ui/kit/refinement/NavBarFilter';
import { colors } from '@/ui/kit/theme';
import { FilterForm } from './FilterForm';
import { LeagueSection } from './LeagueSection';
import type { Refinement } from './refinement';

/** Which section of the panel is open. */
export enum FilterExpandTypes {
  Close = 0,
  Sports = 1,
  Filter = 2,
  Sort = 3,
  FilterAndSort = 4,
}

export type ContestFilterPanelHandle = {
  /** Opens the section, or closes the panel if that section is already open. */
  toggleFilterExpandType(type: FilterExpandTypes): void;
};

type Props = {
  ref?: Ref<ContestFilterPanelHandle>;
  sportsId: number;
  onSportsIdChanged: (sportsId: number) => void;
  /** The filter and sort order that are currently applied. */
  refinement: Refinement;
  onRefine: (refinement: Refinement) => void;
};

/** The contest list's drop-down panel: the league picker, or the filter and sort form. */
export function ContestFilterPanel(props: Props) {
  const { ref, sportsId, refinement, onRefine } = props;
  const [type, setType] = useState(FilterExpandTypes.Close);
  // Unconfirmed choices are kept in a ref, so they survive closing and reopening the panel.
  const pending = useRef<Refinement>({});
  const slates = useSlates(type === FilterExpandTypes.Sports);

  const toggleCloseNavFilter = () => setType(FilterExpandTypes.Close);
  useImperativeHandle(ref, () => ({
    toggleFilterExpandType: wanted =>
      setType(open => (open === wanted ? FilterExpandTypes.Close : wanted)),
  }));

  const onSportsFilterSelect = (league?: number) => {
    if (!league || league <= 0) return;
    toggleCloseNavFilter();
    if (league === sportsId) return;
    pending.current = {};
    onRefine({});
    props.onSportsIdChanged(league);
  };

  if (type === FilterExpandTypes.Close) return null;
  const isSports = type === FilterExpandTypes.Sports;
  return (
    <NavBarFilter
      showAnimation
      style={styles.panel}
      filterContainerStyle={isSports && styles.dark}
      outsideFilterStyle={styles.veil}
      onOutsideFilterPress={toggleCloseNavFilter}
    >
      {isSports ? (
        <LeagueSection sportsId={sportsId} slates={slates} onSelect={onSportsFilterSelect} />
      ) : (
        <FilterForm
          showsFees={type !== FilterExpandTypes.Sort}
          showsOrder={type !== FilterExpandTypes.Filter}
          pending={pending}
          refinement={refinement}
          onRefine={onRefine}
          onConfirmed={toggleCloseNavFilter}
        />
      )}
    </NavBarFilter>
  );
}

/**
 * Loads each league's next start time. Opening the league picker retries a failed request. Without
 * `useRequest`, the response stays in the store, where the next contest list finds it at once.
 */
function useSlates(isNeeded: boolean) {
  const dispatch = useDispatch();
  const { status, payload } = useSelector(selectResult('getEarliestStartTimeForAllSports'));
  const hasFailed = useRef(false);
  hasFailed.current = status === 'failure';
  useEffect(() => {
    dispatch(getEarliestStartTimeForAllSports({ disableLoadingMask: true }));
  }, [dispatch]);
  useEffect(() => {
    if (!isNeeded || !hasFailed.current) return;
    dispatch(getEarliestStartTimeForAllSports({ disableLoadingMask: true }));
  }, [dispatch, isNeeded]);
  return payload?.gamesGroupings;
}

const styles = StyleSheet.create({
  panel: { top: NAVBAR_HEIGHT, zIndex: 1 },
  dark: { backgroundColor: colors.dark.card },
  veil: { backgroundColor: 'rgba(246, 247, 253, 0.8)' },
});
