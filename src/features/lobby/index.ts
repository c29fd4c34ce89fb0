/** The lobby's exports for other features. */
export { toInfoContext } from './contestInfo/context';
export { PrizeTab } from './contestInfo/PrizeTab';
export { CONTEST_DETAIL_FIELDS } from './contestInfo/useContestDetail';
export { ContestListView } from './contestList/ContestListView';
export { ModalContestRule } from './contestRule/ModalContestRule';
export { ScoreBoardTournament } from './scoreboard/ScheduleCards';
export { NavMiddleButton } from './sportPicker/NavMiddleButton';
export { SportsSectionPicker } from './sportPicker/SportsSectionPicker';
export { withStartTimes } from './sportPicker/startTimes';
