import { UserPermissions } from '@/foundation/codes/account';
import { NewsMediaType, NewsTemplateType } from '@/foundation/codes/community';
import { SportsIdMap } from '@/foundation/codes/sports';
import type { NewsArticleDto } from '@/foundation/records';
import { HOUR, MINUTE } from '../core/clock';
import { HOST } from '../core/http';
import { optionalInteger } from '../core/input';
import { pageOf } from '../core/paging';
import { Random } from '../core/random';
import { type Call, route, under } from '../core/router';
import { allLeagues, groupOf, isEsports, leagueOf } from '../data/leagues';
import { newsKindNames, newsPictureUrl, newsTexts } from '../data/newsTexts';
import { badgeUrl } from '../views/games';
import { playerView } from '../views/players';
import { requirePermission } from '../world/accounts';
import type { Player, Team } from '../world/players';
import { subjectSalary } from '../world/slates';
import type { World } from '../world/world';
import { subjectOf } from './games';

/** Two full pages and one article more. */
const NBA_ARTICLES = 13;
/** These counts cover every layout of the picture grid, and more pictures than it can show. */
const PICTURE_COUNTS = [1, 5, 8, 4, 3, 7, 2, 10, 9, 6];
const { FantasyPlayerOrTeam, Wechat, Weibo } = NewsTemplateType;

const nameOf = (subject: Player | Team): string => {
  if ('players' in subject) return subject.aliasZhCn ?? subject.alias;
  const { customName, customNameZhCn, lastNameZhCn } = subject.name;
  return customName ?? customNameZhCn?.replace(',', '-') ?? lastNameZhCn;
};

/**
 * Generates an article. The index decides whether it is about a player or a team, or is a repost.
 */
function article(world: World, sportsId: number, index: number): NewsArticleDto & { id: number } {
  const random = new Random(world.seed, 'news', sportsId, index);
  const team = random.pick(world.season.teamsOf(sportsId));
  const aboutTeam = index % 6 === 3;
  const player = team.players[index % 5];
  const subject = aboutTeam ? team : player;
  const text = newsTexts[(index + sportsId) % newsTexts.length];
  const templateId = [FantasyPlayerOrTeam, FantasyPlayerOrTeam, Wechat, FantasyPlayerOrTeam, Weibo][
    index % 5
  ];
  const time = world.season.origin - index * 95 * MINUTE - (sportsId - 1) * 41 * MINUTE;
  const pictures =
    templateId === FantasyPlayerOrTeam ? index % 3 : PICTURE_COUNTS[(index + sportsId) % 10];
  const fill = (words: string) => words.replaceAll('{name}', nameOf(subject));
  return {
    id: sportsId * 1000 + index,
    uniqueId: `news-${sportsId}-${index}`,
    title: fill(text.title),
    content: fill(text.content),
    templateId,
    sportsId,
    newsCategory: { id: text.kind, name: newsKindNames[text.kind] },
    createdTime: world.clock.iso(time),
    updatedTime: world.clock.iso(time),
    sourceUpdatedTime: index % 4 ? world.clock.iso(time) : undefined,
    source:
      index % 7 === 5
        ? undefined
        : random.pick(['范特西日报', 'Zembrix 编辑部', 'BALL WEEKLY', '球迷茶馆']),
    sourceLink: index % 3 ? `${HOST}/web/news/news-${sportsId}-${index}` : undefined,
    medias: Array.from({ length: pictures }, (_, i) => {
      const url = newsPictureUrl(index * 3 + i, groupOf(sportsId));
      return { mediaType: NewsMediaType.Image, smallImageUrl: url, midImageUrl: url };
    }),
    ...(templateId === FantasyPlayerOrTeam && {
      photoUrl: aboutTeam ? badgeUrl(team) : playerView(world, player).photoUrl,
      salary: aboutTeam && !isEsports(sportsId) ? undefined : subjectSalary(subject),
      playerUniqueId: aboutTeam ? undefined : player.id,
      teamUniqueId: team.id,
      teamAlias: team.alias,
    }),
  };
}

function articles(world: World, leagues: number[]): (NewsArticleDto & { id: number })[] {
  return leagues
    .flatMap(sportsId => {
      const count = sportsId === SportsIdMap.NBA ? NBA_ARTICLES : 5;
      return Array.from({ length: count }, (_, index) => article(world, sportsId, index));
    })
    .filter(({ uniqueId = '' }) => !world.hiddenNews.has(uniqueId))
    .sort((a, b) => (b.createdTime ?? '').localeCompare(a.createdTime ?? ''));
}

export const findArticle = (world: World, id: string) =>
  articles(world, allLeagues).find(({ uniqueId }) => uniqueId === id);

function search(call: Call) {
  const { world, query } = call;
  const league = optionalInteger(query.sportsId, 'sportsId');
  const kind = optionalInteger(query.newsCategory, 'newsCategory');
  const all = articles(world, league ? [leagueOf(league)] : allLeagues);
  return pageOf(
    call,
    all.filter(({ newsCategory }) => !kind || newsCategory?.id === kind),
    6,
  );
}

/** Better players get more articles; some get none. */
function aboutPlayer(call: Call) {
  const { world, params, query } = call;
  const sportsId = leagueOf(params.sportsId);
  const id = query.playerUniqueId ?? '';
  const subject = subjectOf(world, sportsId, id);
  const level = 'team' in subject ? subject.level : subject.strength;
  const all = Array.from({ length: Math.round(level * 12) }, (_, index) => {
    const { title, content } = newsTexts[(index + id.length) % newsTexts.length];
    const fill = (words: string) => words.replaceAll('{name}', nameOf(subject));
    return {
      uniqueId: `${id}-news-${index}`,
      title: fill(title),
      content: fill(content),
      updatedTime: world.clock.iso(world.season.origin - (index * 31 + 2) * HOUR),
    };
  });
  return pageOf(call, all, 10);
}

export const newsRoutes = under('/fantasy/api/v0/news', [
  route('GET', '/sports/search', 'either', search),
  route('GET', '/:sportsId/search', 'service', aboutPlayer),
  route('PUT', '/:uniqueId/hide', 'user', ({ world, user, params }) => {
    requirePermission(user, UserPermissions.ForumAdministration);
    world.hiddenNews.add(params.uniqueId);
  }),
]);
