import { icons } from '@/ui/kit/registries/icons';
import { type Block, bullets, paragraph, rule, type Section, term } from './blocks';

export const guessGame: Section[] = [
  {
    icon: icons.guess,
    isTinted: true,
    title: '竞猜的规则是什么？',
    blocks: [
      ...bullets(
        '每场竞猜的参赛注数不能超过该竞猜的上限。',
        '选项一经提交，不能更改，也不能撤回；答题竞猜在截止前可以修改答案。',
        '比赛因不可抗力取消或延期时，竞猜关闭，点券如数退还。',
        '球员竞猜中，若该球员没有上场，竞猜关闭，点券如数退还。',
        '足球胜平负竞猜只以90分钟内的赛果为准。',
        '每注的预计奖励 = 当前奖池 ÷ 所选选项的总注数。',
      ),
      paragraph(
        '举例：奖池为1200金币，选项A有100注，选项B有20注。选A的每注预计可得1200/100 = 12金币，选B的每注预计可得1200/20 = 60金币。',
      ),
    ],
  },
];

const play = (bodyHeadline: string, body: string, detail: string): Block[] => [
  paragraph([term(bodyHeadline), ` ${body}`]),
  { kind: 'text', look: 'example', text: detail },
];

export const guessGameOdds: Section[] = [
  {
    icon: icons.guessWithOdds,
    title: '疯狂竞猜',
    isSmallPrint: true,
    blocks: [
      rule(
        '足球',
        ...play(
          '大小球',
          '对照“让球”数，竞猜一场足球比赛90分钟内的总进球数，含伤停补时，不含加时赛。',
          '例如：让球为2.5时，双方总进球达到3个或以上为“大球”，总进球为0、1或2个为“小球”。',
        ),
      ),
      rule(
        '篮球',
        ...play(
          '让分玩法',
          '在“让分”的条件下，竞猜一场篮球比赛的胜负，含加时赛。',
          '例如：A队让B队2.5分。A队赢3分或以上，则A队让分获胜；B队赢球，或只输0至2分，则B队获胜。',
        ),
        ...play(
          '大小分玩法',
          '对照预设的总分，竞猜双方的总得分，含加时赛。',
          '例如：预设总分为200.5时，双方总得分达到201分或以上为“大分”，200分或以下为“小分”。',
        ),
      ),
      rule(
        '电竞',
        ...play(
          '十杀玩法',
          '竞猜一局比赛中哪一方率先达到10次击杀。',
          '例如：一场LOL比赛的第一局，A队率先达到10次击杀，则选择“A队十杀”的用户获胜。',
        ),
      ),
    ],
  },
];

export const guessResult: Section[] = [
  {
    icon: icons.settings.result,
    title: '如何查看竞猜结果',
    blocks: [
      paragraph(
        '在“我的赛事”中点击“竞猜”，再选择“已结束”，即可看到参与过的竞猜；点击其中一场可查看详情。',
      ),
      {
        kind: 'picture',
        step: 1,
        picture: { source: icons.settings.step1, label: '点击“竞猜”', width: 210, height: 60 },
      },
      {
        kind: 'picture',
        step: 2,
        picture: { source: icons.settings.step2, label: '选择“已结束”', width: 170, height: 70 },
      },
    ],
  },
];
