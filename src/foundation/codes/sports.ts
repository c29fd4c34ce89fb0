/** The leagues. These ids are sent to the services and persisted on the device. */
export enum SportsIdMap {
  NBA = 1,
  CBA = 2,
  FWC = 8,
  EPL = 11,
  UCL = 12,
  LLG = 13,
  CSL = 14,
  AFC = 15,
  LOL = 21,
  DOTA2 = 22,
  KOG = 23,
}

export const SportsNameMap: Readonly<Record<number, string>> = Object.freeze({
  [SportsIdMap.NBA]: 'NBA',
  [SportsIdMap.CBA]: 'CBA',
  [SportsIdMap.FWC]: '世界杯',
  [SportsIdMap.EPL]: '英超',
  [SportsIdMap.UCL]: '欧冠',
  [SportsIdMap.LLG]: '西甲',
  [SportsIdMap.CSL]: '中超',
  [SportsIdMap.AFC]: '亚冠',
  [SportsIdMap.LOL]: '英雄联盟',
  [SportsIdMap.DOTA2]: 'DOTA2',
  [SportsIdMap.KOG]: '王者荣耀',
});

export enum LeagueTypeMap {
  NBA = 'NBA',
  CBA = 'CBA',
  CSL = 'CSL',
  EPL = 'EPL',
  UCL = 'UCL',
  LLG = 'LLG',
  FWC = 'FWC',
  LOL = 'LOL',
  AFC = 'AFC',
  DOTA2 = 'DOTA 2', // with a space, unlike the league's label
  KOG = 'KOG',
}

/** Its keys in ascending order are the app's list of all leagues. */
export const LeagueNameMap: Readonly<Record<number, LeagueTypeMap>> = Object.freeze({
  [SportsIdMap.NBA]: LeagueTypeMap.NBA,
  [SportsIdMap.CBA]: LeagueTypeMap.CBA,
  [SportsIdMap.FWC]: LeagueTypeMap.FWC,
  [SportsIdMap.EPL]: LeagueTypeMap.EPL,
  [SportsIdMap.UCL]: LeagueTypeMap.UCL,
  [SportsIdMap.LLG]: LeagueTypeMap.LLG,
  [SportsIdMap.CSL]: LeagueTypeMap.CSL,
  [SportsIdMap.AFC]: LeagueTypeMap.AFC,
  [SportsIdMap.LOL]: LeagueTypeMap.LOL,
  [SportsIdMap.DOTA2]: LeagueTypeMap.DOTA2,
  [SportsIdMap.KOG]: LeagueTypeMap.KOG,
});

export enum SportsGroupsMap {
  Basketball = 1,
  Soccer = 5,
  Esports = 21,
}

export const SportsGroupNameMap: Readonly<Record<number, string>> = Object.freeze({
  [SportsGroupsMap.Basketball]: '篮球',
  [SportsGroupsMap.Soccer]: '足球',
  [SportsGroupsMap.Esports]: '电竞',
});

export const SportsIdToGroupMap: Readonly<Record<number, SportsGroupsMap>> = Object.freeze({
  [SportsIdMap.NBA]: SportsGroupsMap.Basketball,
  [SportsIdMap.CBA]: SportsGroupsMap.Basketball,
  [SportsIdMap.FWC]: SportsGroupsMap.Soccer,
  [SportsIdMap.EPL]: SportsGroupsMap.Soccer,
  [SportsIdMap.UCL]: SportsGroupsMap.Soccer,
  [SportsIdMap.LLG]: SportsGroupsMap.Soccer,
  [SportsIdMap.CSL]: SportsGroupsMap.Soccer,
  [SportsIdMap.AFC]: SportsGroupsMap.Soccer,
  [SportsIdMap.LOL]: SportsGroupsMap.Esports,
  [SportsIdMap.DOTA2]: SportsGroupsMap.Esports,
  [SportsIdMap.KOG]: SportsGroupsMap.Esports,
});

/** Ranking categories: a sports group or one league. These differ from the league ids. */
export enum SportCategoriesMap {
  Basketball = 10,
  NBA = 11,
  CBA = 12,
  Soccer = 20,
  EPL = 21,
  UCL = 22,
  LLG = 23,
  CSL = 24,
  AFC = 25,
  Esports = 30,
  LOL = 31,
  DOTA2 = 32,
  KOG = 33,
  FWC = 41,
}

export const SportCategoriesNameMap: Readonly<Record<number, string>> = Object.freeze({
  [SportCategoriesMap.Basketball]: SportsGroupNameMap[SportsGroupsMap.Basketball],
  [SportCategoriesMap.NBA]: SportsNameMap[SportsIdMap.NBA],
  [SportCategoriesMap.CBA]: SportsNameMap[SportsIdMap.CBA],
  [SportCategoriesMap.Soccer]: SportsGroupNameMap[SportsGroupsMap.Soccer],
  [SportCategoriesMap.EPL]: SportsNameMap[SportsIdMap.EPL],
  [SportCategoriesMap.UCL]: SportsNameMap[SportsIdMap.UCL],
  [SportCategoriesMap.LLG]: SportsNameMap[SportsIdMap.LLG],
  [SportCategoriesMap.CSL]: SportsNameMap[SportsIdMap.CSL],
  [SportCategoriesMap.AFC]: SportsNameMap[SportsIdMap.AFC],
  [SportCategoriesMap.Esports]: SportsGroupNameMap[SportsGroupsMap.Esports],
  [SportCategoriesMap.LOL]: SportsNameMap[SportsIdMap.LOL],
  [SportCategoriesMap.DOTA2]: SportsNameMap[SportsIdMap.DOTA2],
  [SportCategoriesMap.KOG]: SportsNameMap[SportsIdMap.KOG],
  [SportCategoriesMap.FWC]: SportsNameMap[SportsIdMap.FWC],
});

/** Some codes ("MID", "SUP", "JNG") occur in several sports, so a lookup needs the sport too. */
export const PlayerPositionConstants = Object.freeze({
  /** any position */
  U: 'U',
  Basketball: Object.freeze({
    Center: 'C',
    PointGuard: 'PG',
    PowerForward: 'PF',
    ShootingGuard: 'SG',
    SmallForward: 'SF',
  }),
  Soccer: Object.freeze({ Forward: 'A', Midfielder: 'M', Defender: 'D', Goalkeeper: 'GK' }),
  LOL: Object.freeze({
    Top: 'TOP',
    Mid: 'MID',
    Adc: 'ADC',
    Jng: 'JNG',
    Sup: 'SUP',
    Team: 'TEAM',
  }),
  DOTA2: Object.freeze({ Carrier: 'CAR', Mid: 'MID', Off: 'OFF', Sup: 'SUP' }),
  KOG: Object.freeze({ Mid: 'MID', Sid: 'SID', Ran: 'RAN', Jng: 'JNG' }),
});

// A key with "|" is a flexible slot of a lineup, which takes any of its positions.
type PositionLabels = Readonly<Record<string, string | undefined>>;

export const BasketballPositionMap: PositionLabels = Object.freeze({
  C: '中锋',
  PG: '控卫',
  PF: '大前',
  SG: '分卫',
  SF: '小前',
  U: '任意',
  'PG|SG|SF|PF|C': '任意',
});

export const SoccerPositionMap: PositionLabels = Object.freeze({
  A: '前锋',
  M: '中场',
  D: '后卫',
  GK: '门将',
  U: '任意',
  'A|M|D': '任意',
});

export const LolPositionMap: PositionLabels = Object.freeze({
  TOP: '上单',
  MID: '中单',
  ADC: 'ADC',
  JNG: '打野',
  SUP: '辅助',
  TEAM: '战队',
});

export const Dota2PositionMap: PositionLabels = Object.freeze({
  CAR: 'C位',
  MID: '中单',
  OFF: '劣单',
  SUP: '辅助',
  U: '任意',
  'CAR|MID|OFF|SUP': '任意',
});

export const KogPositionMap: PositionLabels = Object.freeze({
  MID: '中路',
  SID: '边路',
  RAN: '游走',
  JNG: '打野',
  U: '任意',
  'SID|MID|JNG|RAN': '任意',
});

/** The cities of the NBA teams, by the teams' aliases. */
export const NbaTeamCityMap: Readonly<Record<string, string | undefined>> = Object.freeze({
  DEN: '丹佛',
  GS: '金州',
  HOU: '休斯敦',
  TOR: '多伦多',
  DET: '底特律',
  CHI: '芝加哥',
  ATL: '亚特兰大',
  MIL: '密尔沃基',
  MIN: '明尼苏达',
  SA: '圣城',
  UTA: '犹他',
  LAC: '洛杉矶',
  WAS: '华盛顿',
  ORL: '奥兰多',
  BOS: '波士顿',
  DAL: '达拉斯',
  CLE: '克利夫兰',
  BKN: '布鲁克林',
  PHO: '菲尼克斯',
  SAC: '萨城',
  PHI: '费城',
  LAL: '洛杉矶',
  CHA: '夏洛特',
  MEM: '孟菲斯',
  POR: '波特兰',
  MIA: '迈阿密',
  IND: '印第安纳',
  NO: '新奥尔良',
  OKC: '俄城',
  NY: '纽约',
});
