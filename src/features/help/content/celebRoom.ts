import { CelebRoomScore } from '@/foundation/codes/contests';
import { icons } from '@/ui/kit/registries/icons';
import { emphasis, item, numbered, paragraph, rule, type Section } from './blocks';

export function celebRoom(scoringRules: Record<string, number>, customerServiceQQ = ''): Section[] {
  const x = scoringRules[CelebRoomScore.Joined] ?? 1;
  const y = scoringRules[CelebRoomScore.JoinedWithRewards] ?? 2;
  const z = scoringRules[CelebRoomScore.JoinedRankOne] ?? 3;
  const percentage = scoringRules.ownerRewardPercentage ?? 10;

  const blocks = [
    rule('招募时间', paragraph('周一14:00至次周一14:00')),
    rule(
      '招募规则',
      numbered(1, [
        '玩家必须每日至少',
        emphasis('参加每周指定的官方竞赛场数'),
        '，并达到每周指定的天数，才能成为候选人。所需天数和每日场数随每周赛程调整，并提前在社区公布。官方竞赛不包括挑战赛、新手赛、1v1匹配和玩家自建的竞赛。',
      ]),
      numbered(2, '竞赛类型，仅包括'),
      item('none', '篮球9人制竞赛、足球8人制竞赛、电竞6人制竞赛。'),
      numbered(3, '积分制招募，官方公开选拔'),
      item('none', [emphasis('积分排行榜第一名（含并列）成为超级玩家，即当周的冠军。')]),
      numbered(4, '积分制计算公式'),
      item('none', [
        '成功参与竞赛未获得名次(x)记',
        emphasis(`${x}分`),
        '，进入奖池(y)记',
        emphasis(`${y}分`),
        '，获得竞赛第一名(z)记',
        emphasis(`${z}分`),
        '；',
      ]),
      { kind: 'text', look: 'formula', text: `积分=(${x}*x+${y}*y+${z}*z)/(x+y+z)` },
    ),
    rule(
      '招募说明',
      numbered(1, [
        '招募排行榜第一名',
        emphasis('务必与官方联系'),
        '，12小时内未联系的视为放弃资格，名额由排行榜的下一名递补。',
      ]),
      numbered(
        2,
        `请及时添加官方工作人员（QQ${customerServiceQQ}）务必参与次周挑战竞赛，以配合本次活动`,
      ),
      numbered(3, '由于部分比赛会跨过零点，排行榜于次周一14:00结算。'),
    ),
    rule(
      '挑战周活动规则',
      numbered(1, ['招募当周排行榜', emphasis('积分第一名'), '，成为次周超级玩家']),
      numbered(2, '挑战赛由官方创建，挑战周内每天一场；若超级玩家当天未参赛，当天的挑战赛取消。'),
      numbered(3, '挑战奖励'),
      item('dot', `超级玩家稳定获得总奖池${percentage}%金币奖励，不获得排名奖励`),
      item(
        'dot',
        '战胜超级玩家即可进入奖池，奖励按均分赛或锦标赛的方式发放，具体以该竞赛的奖励规则为准',
      ),
      item('dot', '若超级玩家获得第一名，则独得整个奖池'),
      item(
        'dot',
        `若其他玩家与超级玩家并列第一，则与超级玩家平分奖池，超级玩家另外获得${percentage}%的抽水奖励`,
      ),
    ),
    rule('挑战赛为官方活动竞赛，非日常竞赛。'),
  ];
  return [{ icon: icons['celeb-room-icon'], title: '挑战赛规则', isSmallPrint: true, blocks }];
}
