import { type RootState, selectAppConfig } from '@/service/selectors';

/** The forum's sections by name. `undefined` until the app config has loaded. */
export const selectForumSections = (state: RootState) =>
  selectAppConfig(state)?.uiLayout?.communityForumSections;

/** The tags of the sports' sections. The off-topic section excludes posts that have one of them. */
export const selectSportTagIds = (state: RootState) =>
  ['basketball', 'soccer', 'eSports'].map(key => selectForumSections(state)?.[key]?.tag?.id).join();
