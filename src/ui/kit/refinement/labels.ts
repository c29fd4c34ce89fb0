/** One choice of a picker. Extra fields are stored with it. */
export type RefinementLabel = { key?: unknown; value?: string; [more: string]: unknown };

export type SortChoice = RefinementLabel & { orderBy?: 'ASC' | 'DESC' };

/** The values are also the keys of the store's refinement record that a picker writes to. */
export const RefinementType = { Filter: 'filter', Sort: 'sort' } as const;
export type RefinementType = (typeof RefinementType)[keyof typeof RefinementType];

/** The key of the choice that clears the filter. */
export const ALL = 'all';

export const pickerKey = (field?: string, type?: string) =>
  [field, type].filter(part => part !== undefined).join('.');

export const sortArrow = (orderBy?: string) =>
  orderBy === 'DESC' ? 'sort-amount-desc' : 'sort-amount-asc';
