import type { ImageSourcePropType } from 'react-native';
import { icons } from '@/ui/kit/registries/icons';
import {
  type Block,
  bold,
  bullets,
  hint,
  note,
  paragraph,
  rule,
  type Section,
  term,
} from './blocks';

export const fantasy: Section[] = [
  {
    icon: icons.settings.fantasy,
    title: '什么是范特西？',
    blocks: [
      paragraph(
        '从当天的候选比赛中挑选球员，组成你自己的阵容。每名球员在真实比赛中的表现，会按范特西评分规则换算成得分；各阵容按球员得分的总和排名。',
      ),
    ],
  },
];

export const lineup: Section[] = [
  {
    icon: icons.lineup,
    title: '创建阵容需要什么条件？',
    blocks: bullets(
      '所选球员的工资总和不能超过工资帽。',
      [bold('篮球 6人制竞赛'), '：不限制球员和球队。'],
      [bold('篮球 9人制竞赛'), '：球员须来自至少3支球队，同一球队最多选4人。'],
      [bold('足球 6人制竞赛'), '：不限制球员和球队。'],
      [bold('足球 8人制竞赛'), '：球员须来自至少2支球队，同一球队最多选4人。'],
      [
        bold('电竞竞赛'),
        '：选手须来自至少2支战队，同一战队最多选3名选手（所选的战队本身不计在内）。',
      ],
    ),
  },
];

const payout = (source: ImageSourcePropType, suits: string, ...texts: string[]): Block => ({
  kind: 'illustrated',
  source,
  blocks: [...texts.map(paragraph), paragraph([hint(suits)])],
});

export const trophy: Section[] = [
  {
    icon: icons['trophy-gold'],
    title: '奖励规则',
    blocks: [
      payout(
        require('@/assets/avg.png'),
        '适用于：保守、沉稳的用户、新用户',
        '赢家均分奖池。竞赛结束后，阵容得分排在前N%的用户平分奖池中的金币，N由平台在创建竞赛前设定。',
        '例如：竞赛有20个名额，前50%获奖，奖池100金币，则前10名各得10金币；即使开赛时只有12人参赛，仍是前10名各得10金币。',
      ),
      payout(
        require('@/assets/championship.png'),
        '适用于：谋略型用户',
        '排名不同，奖励不同。平台在创建竞赛时设定每个名次的奖励，名次越高，奖励越多。',
      ),
      payout(
        require('@/assets/1v1.png'),
        '适用于：大胆并且智慧型用户',
        '每场竞赛只有两名用户。第一名赢得整个奖池；得分相同则两人平分。',
        '＊此种竞赛必须满员后才能开赛。',
      ),
      payout(
        require('@/assets/beishu.png'),
        '适用于：追求刺激、敢于挑战的用户',
        '获胜者得到入场费N倍的奖励，N见竞赛标题，至少可得入场费2倍的金币。',
      ),
    ],
  },
];

export const customizeContest: Section[] = [
  {
    icon: icons.createContest,
    isTinted: true,
    title: '自建竞赛规则说明',
    blocks: bullets(
      '用户可以创建“非必开”的竞赛，创建后不能取消。竞赛锁定时，若参赛人数少于设定的人数，竞赛将自动关闭，创建时支付的点券全额退还；',
      '奖励按照四舍五入保留一位小数点；',
    ),
  },
];

export const ranking: Section[] = [
  {
    icon: icons['ranking-gold'],
    title: '荣耀榜计算规则是什么？',
    blocks: [
      paragraph(
        '荣耀榜分为金币榜、阵容榜、点券榜、参赛榜和挑战榜，每天更新截至前一天的成绩。尚未结算或正在结算的竞赛不计入。',
      ),
      ...bullets(
        [bold('金币榜：'), '按赢得的金币排名，可按运动项目筛选。'],
        [
          bold('阵容榜：'),
          '按各运动项目的阵容得分排名，分为所选时段内全部阵容的最高分、平均分和总分。',
        ],
        [bold('点券榜：'), '按消耗的点券排名，可按运动项目筛选。'],
        [bold('参赛榜：'), '按确认开赛的竞赛场数排名，未开始的竞赛不计入。'],
        [bold('挑战榜：'), '统计在官方竞赛房间获得的战力值，以及挑战赛候选资格的有效天数。'],
      ),
      paragraph([bold('时间限制：')]),
      paragraph('按日：统计前一天结算的成绩。\n按周：统计周一14:00至次周一14:00的成绩。'),
      note('一场竞赛中只要有一场比赛晚于当天14:00开始，该竞赛就计入次日的榜单。'),
    ],
  },
];

export const tags: Section[] = [
  {
    icon: icons['about-tags'],
    title: '标签都是什么意思？',
    blocks: [
      rule(
        '什么是必开？',
        paragraph(
          '“必开”是系统为自己创建的竞赛加上的标签。真实比赛开始时，无论有多少人参赛，竞赛都照常进行，并按获奖名额发放奖励。',
        ),
      ),
      rule('什么是多次？', paragraph('带有“多次”标签的竞赛可以多次参加。')),
      rule(
        '球员标签',
        paragraph([term('出场成疑'), '，球员能否出场，要到比赛临近开始时才能确定。']),
        paragraph([term('每日观察'), '，球员有轻伤或正在恢复，是否出场视情况而定。']),
        paragraph([term('休战'), '，球员不会出场。']),
        paragraph([term('首发'), '，球员首发出场，通常有更多的上场时间。']),
        paragraph([term('预估评分'), '，根据球员本赛季和近期的表现推算出的得分。']),
      ),
      note('球员状态的更新存在延迟，请以新闻媒体的报道为准，标签仅供参考。'),
    ],
  },
];
