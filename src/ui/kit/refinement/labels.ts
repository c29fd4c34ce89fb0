/** One choice of a picker. Whatever else stands in it is stored with it. */
export type RefinementLabel = { key?: unknown; value?: string; [more: string]: unknown };

export type SortChoice = RefinementLabel & { orderBy?: 'ASC' | 'DESC' };

/** Also the name of the branch of the shared record that a picker writes. */
export const RefinementType = { Filter: 'filter', Sort: 'sort' } as const;
export type RefinementType = (typeof RefinementType)[keyof typeof RefinementType];

/** The choice that stands for no filter. */
export const ALL = 'all';

export const pickerKey = (field?: string, type?: string) =>
  [field, type].filter(part => part !== undefined).join('.');

export const sortArrow = (orderBy?: string) =>
  orderBy === 'DESC' ? 'sort-amount-desc' : 'sort-amount-asc';
