import { Map as ImmutableMap } from 'immutable';
import { allConfigFileNames } from '../endpoints/configFiles';
import { keepEqual } from './keepEqual';
import { createSlice, type ImmutableRecord, on } from './slice';

/**
 * The remote configuration files by request name. A failed fetch keeps the previous copy. The files
 * stay plain: they are only ever replaced whole, and converting them would slow the start.
 */
export const configCache = createSlice<ImmutableRecord>(
  ImmutableMap(),
  ...allConfigFileNames.map(name =>
    on(`${name}.success`, (state: ImmutableRecord, file) =>
      state.set(name, keepEqual(state.get(name), file)),
    ),
  ),
);
