/**
 * All widgets that show a contest. The modules listed here import each other directly, never
 * through this file.
 */
export { CelebAvatar } from '@/ui/kit/contest/card/CelebAvatar';
export { CelebItem } from '@/ui/kit/contest/card/CelebItem';
export { EnhancedContestItem } from '@/ui/kit/contest/card/EnhancedContestItem';
export { MatchMakeButton } from '@/ui/kit/contest/card/MatchMakeButton';
export { PromContestItem } from '@/ui/kit/contest/card/PromContestItem';
export { TimeCounter } from '@/ui/kit/contest/labels/TimeCounter';
export { GameTeamList, GameTeamListDisplay } from '@/ui/kit/contest/lists/GameTeamList';
export {
  COLUMN_STYLE as MEMBER_LIST_COLUMN_STYLE,
  FIRST_COLUMN_WIDTH as MEMBER_LIST_FIRST_COLUMN_WIDTH,
  MemberList,
  MemberListType,
  MemberListTypes,
} from '@/ui/kit/contest/lists/MemberList';
export { PrizeList } from '@/ui/kit/contest/lists/PrizeList';
export { ContestRule } from '@/ui/kit/contest/rules/ContestRule';
export { RulesCelebRoom } from '@/ui/kit/contest/rules/RulesCelebRoom';
export { RulesLateSwap } from '@/ui/kit/contest/rules/RulesLateSwap';
export { RulesPoisonRoom } from '@/ui/kit/contest/rules/RulesPoisonRoom';
export { SubmitLineupConfirmation } from './lineup/builder/SubmitLineupConfirmation';
export { PlayerGameStatisticTabularListView } from './lineup/profile/PlayerGameStatisticTabularListView';
export { PlayerMatchStatisticListView } from './lineup/profile/PlayerMatchStatisticListView';
export { PlayerProfileHeader } from './lineup/profile/PlayerProfileHeader';
export { PlayerProfileKeyPerformanceIndicators } from './lineup/profile/PlayerProfileKeyPerformanceIndicators';
export { CompletedContestItem } from './mycontests/started/CompletedContestItem';
export { CompletedPage } from './mycontests/started/CompletedPage';
export { LiveContestItem } from './mycontests/started/LiveContestItem';
export { LivePage } from './mycontests/started/LivePage';
export { UpcomingPage } from './mycontests/upcoming/UpcomingPage';
