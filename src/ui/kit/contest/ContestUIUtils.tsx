import { LeagueNameMap } from '@/foundation/constants';
import { isBasketball, isESports, isSoccer } from '@/foundation/contestRules';
import type { PredictionDto } from '@/foundation/records';
import { icons } from '../registries/icons';
import { getPurchaseStatusColor, getRedeemStatusImageSource } from './tables/redeemStatus';
import {
  basketballGlyph,
  esportsGlyph,
  footballGlyph,
  type SportGlyph,
} from './tables/sportGlyphs';
import {
  groupContexts,
  homeSports,
  leagueContexts,
  leagueNames,
  type Picture,
  type SportsUiContext,
  tabCategories,
} from './tables/sportTables';
import { renderTag, renderTagsBar, renderTagsBarForUserDefinedContest } from './tags/tagsBar';

const getSportsUiContextBySportsGroup = (group?: number): SportsUiContext | undefined =>
  groupContexts[group ?? 0];

const getSportsUiContextBySportsId = (sportsId?: number): SportsUiContext | undefined =>
  leagueContexts[LeagueNameMap[sportsId ?? 0] ?? ''];

/** A guess game belongs to a league or, failing that, to a sports group. */
const getSportsUiContextForPrediction = (
  prediction?: Pick<PredictionDto, 'sportsId' | 'sportsGroup'>,
): SportsUiContext | undefined =>
  prediction?.sportsId
    ? getSportsUiContextBySportsId(prediction.sportsId)
    : getSportsUiContextBySportsGroup(prediction?.sportsGroup?.id);

/** Picks the value for the league's sport: basketball, football or e-sports. */
function bySport<Value>(sportsId: number | undefined, values: [Value, Value, Value]) {
  const [basketball, football, esports] = values;
  if (isBasketball(sportsId)) return basketball;
  if (isSoccer(sportsId)) return football;
  return isESports(sportsId) ? esports : undefined;
}

const getSportsAllLoadIcon = (sportsId?: number): SportGlyph | undefined =>
  bySport(sportsId, [basketballGlyph, footballGlyph, esportsGlyph]);

const getSportsTypeIcon = (sportsId?: number): Picture | undefined =>
  bySport(sportsId, [icons.lobby.basketball, icons.lobby.football, icons['esports-white']]);

const getContestInfoBg = (sportsId?: number): Picture | undefined =>
  bySport(sportsId, [
    require('@/assets/lobby/basketball-info-tbg.jpg'),
    require('@/assets/lobby/soccer-info-tbg.jpg'),
    require('@/assets/lobby/esports-info-tbg.jpg'),
  ]);

const getSportsIconAndName = (sportsId?: number): { icon?: Picture; sportsName: string } =>
  leagueNames[sportsId ?? 0] ?? { icon: undefined, sportsName: '' };

/** Titles, pictures, colours and tags for leagues, contests and mall orders. */
export const ContestUIUtils = {
  renderTagsBar,
  renderTagsBarForUserDefinedContest,
  renderTag,
  getSportsUiContextBySportsGroup,
  getSportsArray: () => leagueContexts,
  getSportsUiContextBySportsId,
  getSportsUiContextForPrediction,
  getSportsAllLoadIcon,
  getHomeSportsArray: () => homeSports,
  getContestTabCategory: () => tabCategories,
  getSportsTypeIcon,
  getContestInfoBg,
  getSportsIconAndName,
  getPurchaseStatusColor,
  getRedeemStatusImageSource,
};
