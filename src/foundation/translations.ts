const texts = {
  open: '开',
  close: '关',
  setting: '设置',
  tabBar: {
    Lobby: '竞赛大厅',
    MyContests: '我的赛事',
    Community: '社区精选',
    PointsMall: '商城',
    Ranking: '荣耀榜',
    Setting: '我的',
    News: '范特西',
  },
  screenTitles: { MyContests: '我的赛事' },
  contestList: { prizePool: '奖池' },
} as const;

type Texts = typeof texts;

/** The type of the value at a path such as "tabBar.News" or "tabBar". */
type At<Path extends string, Table = Texts> = Path extends keyof Table
  ? Table[Path]
  : Path extends `${infer Group}.${infer Rest}`
    ? Group extends keyof Table
      ? At<Rest, Table[Group]>
      : undefined
    : undefined;

// Every language shows the Chinese texts; a translation would get a table of its own here.
const tables: Readonly<Record<string, Texts>> = { en: texts, zh: texts };

export const I18n = {
  /** "zh-CN" falls back to "zh", and an unknown locale to Chinese. */
  t<Path extends string>(path: Path, locale = 'zh'): At<Path> {
    const table: unknown = tables[locale] ?? tables[locale.split('-')[0]] ?? tables.zh;
    return path
      .split('.')
      .reduce((group, name) => (group as Record<string, unknown>)?.[name], table) as At<Path>;
  },
};
