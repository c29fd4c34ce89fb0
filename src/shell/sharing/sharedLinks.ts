import { SocialPlatform } from '@/foundation/codes/account';
import { SportsIdMap } from '@/foundation/codes/sports';
import { STATIC_MEDIA_SERVER } from '@/foundation/config';
import {
  getContestShareDescription,
  getContestShareQuote,
  getPredictionDescription,
  getPredictionQuote,
} from '@/foundation/shareTexts';
import { buildSettings } from '@/platform/buildSettings';
import type { shareWebAppLink } from '@/service/sagaActions';
import { ContestUIUtils } from '@/ui/kit/contest/ContestUIUtils';
import { buildShareLinkArgs, type ShareLinkArgs } from './shareArgs';

/** Builds the shared web-app links, with their titles, descriptions and icons. */

type WebAppLink = ReturnType<typeof shareWebAppLink>['payload'];

export function getShareIconUrl(name: string, isSmall: boolean, isPng: boolean): string {
  const size = isSmall ? '60x60' : '240x240';
  const file = `${name}-${size}.${isPng ? 'png' : 'jpg'}`;
  return `${STATIC_MEDIA_SERVER()}/webcontent/app-share-icons/${file}`;
}

const leagueIcons: Readonly<Record<number, string | undefined>> = {
  [SportsIdMap.NBA]: 'nba',
  [SportsIdMap.CBA]: 'cba',
  [SportsIdMap.FWC]: 'fwc',
  [SportsIdMap.EPL]: 'epl',
  [SportsIdMap.UCL]: 'ucl',
  [SportsIdMap.LLG]: 'llg',
  [SportsIdMap.CSL]: 'csl',
  [SportsIdMap.AFC]: 'afc',
  [SportsIdMap.LOL]: 'lol',
  [SportsIdMap.DOTA2]: 'dota',
  [SportsIdMap.KOG]: 'kog',
};

const isWechat = (target: string) => target === SocialPlatform.Wechat;

/** WeChat requires a small thumbnail. */
export function getLeagueShareIconUrl(
  isForWechat: boolean,
  sportsId?: number,
  predictionId?: number,
): string {
  const key = (predictionId ?? 0) > 0 ? 'guess' : (leagueIcons[sportsId ?? 0] ?? 'icon');
  return getShareIconUrl(`app-share-${key}`, isForWechat, isForWechat);
}

/** The web app opens the route itself, or passes it to this app, where `parseDeepLink` reads it. */
const linkToRoute = (route: string) =>
  `${buildSettings.SHARE_WEB_APP_LOGIN}?route=${encodeURIComponent(route)}`;

export const WebAppShareRoute = {
  invitation: (inviteCode?: string) =>
    inviteCode
      ? `${buildSettings.SHARE_WEB_APP}?inviteCode=${inviteCode}`
      : buildSettings.PRODUCT_HOME_PAGE,
  contest: ({ contestId, sportsId }: NonNullable<WebAppLink['contest']>) =>
    linkToRoute(`#/home/contestinfo?id=${contestId}&sportsId=${sportsId}`),
  guessGame: (predictionId: number) =>
    linkToRoute(`#/home/guessgameinfo?predictionId=${predictionId}`),
  guessGameList: (template: string, tabIdx: number, sportsGroup: number) =>
    linkToRoute(
      template
        // biome-ignore lint/suspicious/noTemplateCurlyInString: the operator's template has them
        .replace('${tabIdx}', String(tabIdx))
        // biome-ignore lint/suspicious/noTemplateCurlyInString: as above
        .replace('${sportsGroup}', String(sportsGroup)),
    ),
};

export const buildInviteShareArgs = (target: string, inviteCode?: string) =>
  buildShareLinkArgs(target, {
    title: 'Hi！你离千元礼包仅一步之遥，快来试试！',
    description: '组建最佳阵容冲击千元礼包，如同亲临赛场实现你的竞技梦想！',
    imageUrl: getShareIconUrl('app-share-icon', isWechat(target), false),
    webpageUrl: WebAppShareRoute.invitation(inviteCode),
  });

function buildContestShareArgs(target: string, link: WebAppLink): ShareLinkArgs | undefined {
  const { contest, title, imageUrl } = link;
  if (!contest) return undefined;
  const { sportsId, contestType, isPromotion } = contest;
  const webpageUrl = WebAppShareRoute.contest(contest);
  if (isPromotion) return buildShareLinkArgs(target, { title, imageUrl, webpageUrl });
  const { sportsName } = ContestUIUtils.getSportsIconAndName(sportsId);
  return buildShareLinkArgs(target, {
    title: getContestShareQuote(contestType),
    description: sportsName + getContestShareDescription(contestType),
    imageUrl: getLeagueShareIconUrl(isWechat(target), sportsId),
    webpageUrl,
  });
}

const ANY_GUESS_GAME = 1;

const buildGuessShareArgs = (target: string, nick: string | undefined, webpageUrl: string) =>
  buildShareLinkArgs(target, {
    title: getPredictionQuote(nick),
    description: getPredictionDescription(),
    imageUrl: getLeagueShareIconUrl(isWechat(target), undefined, ANY_GUESS_GAME),
    webpageUrl,
  });

/** Builds the arguments for the first that is set of `contest`, `guessGame` and `guessGameList`. */
export function buildWebAppShareArgs(link: WebAppLink): ShareLinkArgs | undefined {
  const { type: target, nick, contest, guessGame, guessGameList } = link;
  if (contest) return buildContestShareArgs(target, link);
  if (guessGame) {
    return buildGuessShareArgs(target, nick, WebAppShareRoute.guessGame(guessGame.predictionId));
  }
  if (!guessGameList?.urlTemplate) return undefined;
  const { urlTemplate, tabIdx, sportsGroup } = guessGameList;
  const url = WebAppShareRoute.guessGameList(urlTemplate, tabIdx, sportsGroup);
  return buildGuessShareArgs(target, nick, url);
}
