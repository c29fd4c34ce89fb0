/*
 * Binds help content to the screens that show it. Pages with constant content come from
 * `fixedPage`, while the points and challenge pages build their sections during render from store
 * or configuration data. `aboutDetailPageEnhance` wraps both sorts and supplies `renderFooter`,
 * which is passed on to `HelpPage`.
 */
import { useSelector } from 'react-redux';
import { selectAppConfig, selectCelebScoringRules } from '@/service/selectors';
import { BlankPage } from '@/ui/kit/feedback/BlankPage';
import { aboutDetailPageEnhance } from './aboutDetailPageEnhance';
import type { Section } from './content/blocks';
import { celebRoom } from './content/celebRoom';
import * as contests from './content/contests';
import * as currencies from './content/currencies';
import * as guessGames from './content/guessGames';
import { scoring } from './content/scoring';
import { HelpPage } from './widgets/HelpPage';

/**
 * The sections are captured when the module loads, so the same array reaches `HelpPage` on every
 * render and its memoised cards stay valid. Content that can change at run time must not go
 * through here.
 */
const fixedPage = (sections: Section[], { hasBackToTop = false } = {}) =>
  aboutDetailPageEnhance<object>(({ renderFooter }) => (
    <HelpPage sections={sections} renderFooter={renderFooter} hasBackToTop={hasBackToTop} />
  ));

export const AboutCoin = fixedPage(currencies.coin);
export const AboutTicket = fixedPage(currencies.ticket, { hasBackToTop: true });
export const AboutCoupon = fixedPage(currencies.coupon);
export const AboutRecharge = fixedPage(currencies.recharge);
export const AboutMallExchange = fixedPage(currencies.mallExchange);
export const AboutFantasy = fixedPage(contests.fantasy);
export const AboutLineup = fixedPage(contests.lineup);
export const AboutTrophy = fixedPage(contests.trophy, { hasBackToTop: true });
export const AboutCustomizeContest = fixedPage(contests.customizeContest);
export const AboutRanking = fixedPage(contests.ranking);
export const AboutTags = fixedPage(contests.tags);
export const AboutGuessGame = fixedPage(guessGames.guessGame);
export const AboutGuessGameOdds = fixedPage(guessGames.guessGameOdds);
export const AboutGuessResult = fixedPage(guessGames.guessResult);

/**
 * The sport picks the section. Without one, `scoring` falls back to its default '' and finds
 * nothing.
 */
export const AboutPoints = aboutDetailPageEnhance<{ sport?: string }>(function Points({
  sport,
  renderFooter,
}) {
  // The scoring tables live outside the store and are replaced when a configuration arrives.
  useSelector(selectAppConfig);
  // This is a new array on each render of this component. Scrolling doesn't trigger that, because
  // the scroll state lives inside `HelpPage`.
  const sections = scoring(sport);
  // The early return comes after the hook, so the order of hooks stays the same for known and
  // unknown sports.
  if (sections.length === 0) return <BlankPage text="暂无该项目的评分规则" />;
  return <HelpPage sections={sections} renderFooter={renderFooter} hasBackToTop />;
});

export const AboutCelebRoom = aboutDetailPageEnhance<object>(function CelebRoom({ renderFooter }) {
  const scoringRules = useSelector(selectCelebScoringRules);
  // Any step of this path may be missing, for instance before a configuration is there.
  // `celebRoom` then gets undefined and builds its text without a number.
  const customerServiceQQ = useSelector(selectAppConfig)?.officialContactInfo?.customerService?.QQ;
  return (
    <HelpPage sections={celebRoom(scoringRules, customerServiceQQ)} renderFooter={renderFooter} />
  );
});

/** Only an outside link opens this route, and it has no content. */
export const CouponRule = () => <BlankPage text="参赛券的用法请见用户指南" />;
