import { NewsType } from '@/foundation/codes/community';
import { SportsGroupsMap } from '@/foundation/codes/sports';
import { HOST } from '../core/http';

/** Headline and text; "{name}" is the player or the team that the article is about. */
type NewsText = { kind: NewsType; title: string; content: string };

export const newsTexts: NewsText[] = [
  {
    kind: NewsType.Injury,
    title: '{name}脚踝扭伤，本场出战成疑',
    content:
      '{name}在昨天的训练中扭伤脚踝，提前离场。球队将在赛前一小时决定他是否出场。如果他缺阵，替补球员的上场时间预计会增加十分钟以上。',
  },
  {
    kind: NewsType.Lineup,
    title: '{name}确认首发',
    content:
      '教练在赛前发布会上确认，{name}将进入今晚的首发阵容。过去五场首发，他的场均评分比替补出场时高出近一倍。',
  },
  {
    kind: NewsType.Analysis,
    title: '数据解读：{name}为什么值这个身价',
    content:
      '近十场比赛中，{name}有八场超过赛季场均。面对防守效率排名靠后的对手，他的表现尤其稳定。对于均分赛来说，这是一个可靠的选择。对于锦标赛，则要考虑他的热门程度。\n\n需要注意的是，背靠背比赛的第二场，他的上场时间通常会减少。',
  },
  {
    kind: NewsType.Breaking,
    title: '突发：{name}临时轮休',
    content: '球队刚刚宣布，{name}今晚轮休。请尽快检查你的阵容。',
  },
  {
    kind: NewsType.GameExpress,
    title: '战报：{name}末节接管比赛',
    content:
      '最后六分钟，{name}独得全队大部分分数，帮助球队逆转取胜。赛后他表示，球队的防守是关键。',
  },
  {
    kind: NewsType.PersonalLife,
    title: '{name}休赛日走进校园',
    content: '{name}今天参加了社区活动，与孩子们一起训练，并回答了他们的提问。',
  },
  {
    kind: NewsType.ThirdParty,
    title: '媒体观点：{name}还有提升空间',
    content: '多家媒体认为，{name}的状态正在回升，下个月的赛程对他也十分有利。',
  },
];

export const newsKindNames: Record<number, string> = {
  [NewsType.Breaking]: '突发资讯',
  [NewsType.Injury]: '伤病资讯',
  [NewsType.Lineup]: '阵容资讯',
  [NewsType.Analysis]: '点评分析',
  [NewsType.GameExpress]: '赛事快报',
  [NewsType.PersonalLife]: '场外新闻',
  [NewsType.ThirdParty]: '第三方资讯',
};

const folders: Record<number, string> = {
  [SportsGroupsMap.Basketball]: 'news-basketball',
  [SportsGroupsMap.Soccer]: 'news-soccer',
  [SportsGroupsMap.Esports]: 'news-esports',
};

/** A picture for an article or a post. Without a sport it suits all of them. */
export const newsPictureUrl = (number: number, sport = 0): string =>
  `${HOST}/pictures/${folders[sport] ?? 'news'}/${number}.png`;
