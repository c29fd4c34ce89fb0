export type RulesSection = {
  header: string;
  /** A play type: its name, its definition and a worked example. */
  items: readonly { bodyHeadline: string; body: string; detail: string }[];
};

export const ODDS_RULES: readonly RulesSection[] = [
  {
    header: '足球',
    items: [
      {
        bodyHeadline: '大小球',
        body: '以让球的形式，竞猜一场足球比赛90分钟内（含伤停补时，不含加时赛）双方的总进球数。',
        detail:
          '例：盘口为2.5，90分钟内双方总进球多于2.5个（3个及以上）为大球，少于2.5个（0、1或2个）为小球。',
      },
    ],
  },
  {
    header: '篮球',
    items: [
      {
        bodyHeadline: '让分玩法',
        body: '以让分的形式，竞猜一场篮球比赛（含加时赛）的胜负。',
        detail:
          '例：A队让B队2.5分。A队赢3分及以上，A队让分获胜；B队赢球或只输0至2分，B队让分获胜。',
      },
      {
        bodyHeadline: '大小分玩法',
        body: '以让分的形式，竞猜一场篮球比赛（含加时赛）双方的总得分。',
        detail: '例：盘口为210.5，双方总得分（含加时赛）达到211分及以上为大分，210分及以下为小分。',
      },
    ],
  },
  {
    header: '电竞',
    items: [
      {
        bodyHeadline: '十杀玩法',
        body: '竞猜一场电竞比赛中，哪一方在一局里率先取得10次击杀。',
        detail: '例：LOL比赛A队对阵B队，第一局A队的击杀数率先达到10，选择A队十杀的玩家获胜。',
      },
    ],
  },
];
