/**
 * The words and letters that icons show. After a change run `npx tsx art/outlines.ts`,
 * which turns them into the outlines of `src/ui/icons/words.generated.ts`, ready to be drawn as
 * `<Path d={words.name} fill="…" />`.
 */
export type Word = {
  text: string;
  face: Face;
  /** Letter spacing as a fraction of the font size. Negative values tighten it. */
  spacing?: number;
  /**
   * Insets every edge by this fraction of the font size, for a lighter weight than the font has.
   */
  thinner?: number;
} & Placement;

/**
 * `chinese` faces also hold Latin letters; `letters` are the condensed capitals of emblems and tags;
 * `marks` are the logos of other services, given by their Font Awesome code points.
 */
export type Face = 'chinese' | 'chineseBold' | 'letters' | 'lettersSlanted' | 'marks';

type Placement =
  /** Scales the word to fit this rectangle of the icon's view box, and centres it there. */
  | { box: readonly [x: number, y: number, width: number, height: number] }
  /** Sets the cap height, and centres the word on `center` at the given baseline. */
  | { center: number; baseline: number; capitals: number };

const badge = (text: string): Word => ({
  text,
  face: 'letters',
  center: 23,
  baseline: 27,
  capitals: 17.136,
});
const lane = (text: string): Word => ({ text, face: 'chineseBold', box: [5.5, 9, 35.5, 17.3] });

const light = { face: 'chinese', thinner: 0.008 } as const;

export const wordList = {
  // Lobby home
  newTag: { text: 'NEW', face: 'lettersSlanted', spacing: 0.06, box: [0, 0, 58, 20] },
  hotTag: { text: 'HOT', face: 'lettersSlanted', spacing: 0.04, box: [0, 0, 51, 21] },
  hotCorner: { text: 'HOT', face: 'letters', box: [30, 8, 30, 14] },
  basketballTitle: { text: '篮球', ...light, box: [0, 0, 77, 36] },
  soccerTitle: { text: '足球', ...light, box: [0, 0, 77, 36] },
  esportsTitle: { text: '电竞', ...light, box: [0, 0, 73, 35] },
  laligaTitle: { text: '西甲', ...light, box: [0, 0, 73, 33] },
  worldCupTitle: { text: '世界杯', ...light, box: [0, 0, 119, 35] },
  wordmark: {
    text: 'ZEMBRIX',
    face: 'lettersSlanted',
    spacing: 0.04,
    box: [17, 0, 494.95, 112.91],
  },

  // Positions of players
  positionC: badge('C'),
  positionPG: badge('PG'),
  positionPF: badge('PF'),
  positionSF: badge('SF'),
  positionSG: badge('SG'),
  positionA: badge('A'),
  positionM: badge('M'),
  positionD: badge('D'),
  positionGK: badge('GK'),
  positionU: badge('U'),
  dota2Carry: lane('C位'),
  dota2Mid: lane('中单'),
  dota2Off: lane('劣单'),
  dota2Support: lane('辅助'),
  kogMid: lane('中路'),
  kogSide: lane('边路'),
  kogJungle: lane('打野'),
  kogRoam: lane('游走'),

  // Guess games, lottery, search
  correct: { text: '正解', face: 'chineseBold', box: [17, 35, 71, 34] },
  text: { text: '文', face: 'chineseBold', box: [27, 27, 28.6, 29.1] },
  won: { text: '中', face: 'chineseBold', box: [14.5, 13, 32, 35] },
  none: { text: 'NONE', face: 'letters', box: [24, 46, 80, 36] },

  // Contests and players
  full: { text: '已满', face: 'chineseBold', box: [41.18, 17.46, 33.57, 16.47] },
  projected: { text: '预', face: 'chinese', box: [6.93, 7.71, 20.37, 19.53] },

  // Community
  honours: { text: '荣耀榜', face: 'chineseBold', box: [19.9, 79.2, 74, 22.6] },
  nice: { text: 'NICE', face: 'letters', box: [3, 11.8, 37.1, 14.4] },
  weibo: { text: '\uF18A', face: 'marks', box: [13, 18, 54.95, 43.94] },
  wechat: { text: '\uF1D7', face: 'marks', box: [10.17, 14.5, 59.65, 50.92] },
  qq: { text: '\uF1D6', face: 'marks', box: [16, 16, 48, 48.98] },

  // Offers
  limited: { text: '限时', face: 'chineseBold', box: [10.5, 15.4, 36.7, 16.4] },
  limitedReward: { text: '限时回馈', face: 'chineseBold', box: [22.5, 4.3, 72.4, 16.6] },
  discount: { text: '优惠', face: 'chineseBold', box: [15.9, 5.2, 34.9, 16.7] },
  withPrize: { text: '有奖', face: 'chineseBold', box: [63.01, 11.25, 47.84, 22.13] },
} as const satisfies Record<string, Word>;
