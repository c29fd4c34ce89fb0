/** What other features use of the lobby. */
export { ContestInfoBody } from './contestInfo/ContestInfoBody';
export type { ContestInfoContext, ContestInfoFooterContext } from './contestInfo/context';
export { toInfoContext } from './contestInfo/context';
export { PrizeTab } from './contestInfo/PrizeTab';
export { CONTENT_HEIGHT, ContestListView, SPINNY_DELAY } from './contestList/ContestListView';
export { ModalContestRule } from './contestRule/ModalContestRule';
export { gotoContestItem, useContestDoor } from './entryChecks';
export { ScoreBoardTournament } from './scoreboard/ScheduleCards';
export { NavMiddleButton } from './sportPicker/NavMiddleButton';
export { SportsSectionPicker } from './sportPicker/SportsSectionPicker';
export { getEarliestStartTime, withStartTimes } from './sportPicker/startTimes';
