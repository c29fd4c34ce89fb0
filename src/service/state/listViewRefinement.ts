import { createAction } from '../createAction';
import { createSlice, deepMerge, type ImmutableRecord, on, setValue, toImmutable } from './slice';

/** Search, sort, filter and open picker of the list screens. Each screen defines its own keys. */
export type ListViewRefinement = {
  modal: string;
  search: { visible: boolean; text: string };
  sort: Record<string, unknown>;
  filter: Record<string, unknown>;
};

type Refinement = Partial<Omit<ListViewRefinement, 'search'>> & {
  search?: Partial<ListViewRefinement['search']>;
};

export const updateListViewRefinement = createAction<Refinement>('updateListViewRefinement');
export const toggleListViewRefinementModal = createAction<string | null | undefined>(
  'toggleListViewRefinementModal',
);
export const resetListViewRefinement = createAction('resetListViewRefinement');

const initial = toImmutable({
  modal: '',
  search: { visible: false, text: '' },
  sort: {},
  filter: {},
});

export const listViewRefinement = createSlice<ImmutableRecord>(
  initial,
  on(updateListViewRefinement, (state, part) => deepMerge(state, part)),
  on(toggleListViewRefinementModal, (state, picker) =>
    picker === undefined || picker === null ? state : setValue(state, 'modal', picker),
  ),
  on(resetListViewRefinement, () => initial),
);
