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
  /** Opens the section, or closes the panel when it is the open one. */
  toggleFilterExpandType(type: FilterExpandTypes): void;
};

type Props = {
  ref?: Ref<ContestFilterPanelHandle>;
  sportsId: number;
  onSportsIdChanged: (sportsId: number) => void;
  /** What the list shows by now. */
  refinement: Refinement;
  onRefine: (refinement: Refinement) => void;
};

/** Drops down from the bar of the contest list: other leagues, and which contests come in what order. */
export function ContestFilterPanel(props: Props) {
  const { ref, sportsId, refinement, onRefine } = props;
  const [type, setType] = useState(FilterExpandTypes.Close);
  // Choices that were made but not confirmed are there again when the panel is opened anew.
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
      style={styles.place}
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

/** When the next games of each league begin. Opening the leagues asks again after a failure. */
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
  place: { top: NAVBAR_HEIGHT, zIndex: 1 },
  dark: { backgroundColor: colors.dark.card },
  veil: { backgroundColor: 'rgba(246, 247, 253, 0.8)' },
});
