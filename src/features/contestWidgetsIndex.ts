/**
 * Everything that shows a contest, for the screens. The widgets themselves and the features that
 * are passed on here import each other directly, never through this file.
 */
export { CelebAvatar } from '@/ui/kit/contest/CelebAvatar';
export { CelebItem } from '@/ui/kit/contest/CelebItem';
export { ContestRule } from '@/ui/kit/contest/ContestRule';
export { EnhancedContestItem } from '@/ui/kit/contest/EnhancedContestItem';
export { GameTeamList, GameTeamListDisplay } from '@/ui/kit/contest/GameTeamList';
export { MatchMakeButton } from '@/ui/kit/contest/MatchMakeButton';
export {
  COLUMN_STYLE as MEMBER_LIST_COLUMN_STYLE,
  FIRST_COLUMN_WIDTH as MEMBER_LIST_FIRST_COLUMN_WIDTH,
  MemberList,
  MemberListType,
  MemberListTypes,
} from '@/ui/kit/contest/MemberList';
export { PrizeList } from '@/ui/kit/contest/PrizeList';
export { PromContestItem } from '@/ui/kit/contest/PromContestItem';
export { RulesCelebRoom } from '@/ui/kit/contest/RulesCelebRoom';
export { RulesLateSwap } from '@/ui/kit/contest/RulesLateSwap';
export { RulesPoisonRoom } from '@/ui/kit/contest/RulesPoisonRoom';
export { TimeCounter } from '@/ui/kit/contest/TimeCounter';
export { SubmitLineupConfirmation } from './lineup/builder/SubmitLineupConfirmation';
export { PlayerGameStatisticTabularListView } from './lineup/profile/PlayerGameStatisticTabularListView';
export { PlayerMatchStatisticListView } from './lineup/profile/PlayerMatchStatisticListView';
export { PlayerProfileHeader } from './lineup/profile/PlayerProfileHeader';
export { PlayerProfileKeyPerformanceIndicators } from './lineup/profile/PlayerProfileKeyPerformanceIndicators';
export { UpcomingPage } from './mycontests';
