import { type RootState, selectAppConfig } from '@/service/selectors';

/** The forum's sections by name. `undefined` until the app config has loaded. */
export const selectForumSections = (state: RootState) =>
  selectAppConfig(state)?.uiLayout?.communityForumSections;
