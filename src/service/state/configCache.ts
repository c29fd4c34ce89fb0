import { Map as ImmutableMap } from 'immutable';
import { allConfigFileNames } from '../endpoints/configFiles';
import { createSlice, type ImmutableRecord, on, setValue } from './slice';

/** The remote configuration files by request name. A failed fetch keeps the previous copy. */
export const configCache = createSlice<ImmutableRecord>(
  ImmutableMap(),
  ...allConfigFileNames.map(name =>
    on(`${name}.success`, (state: ImmutableRecord, file) => setValue(state, name, file)),
  ),
);
