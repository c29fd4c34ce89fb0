import { blue, day, gold, metal, mint, night, quiet, white } from './palette.ts';
import { lookOf, portrait } from './people.ts';
import { confetti, courtLines, nightScene } from './scenes.ts';
import { at, circle, glow, group, linear, path, rect, stroke } from './svg.ts';
import { figures, words } from './text.ts';
import { trophy } from './things.ts';
import {
  amount,
  badge,
  button,
  H,
  navBar,
  outlined,
  playerRow,
  type Row,
  statusBar,
  W,
} from './ui.ts';

/** Building a lineup, entering and winning, as the tutorial, the intro and the help pages show them. */

const middle = { 'text-anchor': 'middle' } as const;
const page = (ground: string = day.ground) => rect(0, 0, W, H, { fill: ground });

const squad: Row[] = [
  {
    name: '陆远帆',
    team: '洛杉矶 vs 波士顿',
    position: 'PG',
    points: '48.6',
    salary: '9.8',
    look: 4,
    shirt: '#552583',
  },
  {
    name: '林越',
    team: '金州 vs 休斯敦',
    position: 'SG',
    points: '39.2',
    salary: '8.1',
    look: 1,
    shirt: '#1D428A',
  },
  {
    name: '赵承',
    team: '休斯敦 vs 金州',
    position: 'SF',
    points: '33.5',
    salary: '7.2',
    look: 2,
    shirt: '#CE1141',
  },
  {
    name: '高翔宇',
    team: '波士顿 vs 洛杉矶',
    position: 'PF',
    points: '30.9',
    salary: '6.4',
    look: 7,
    shirt: '#007A33',
  },
  {
    name: '石磊',
    team: '金州 vs 休斯敦',
    position: 'C',
    points: '35.7',
    salary: '7.5',
    look: 3,
    shirt: '#1D428A',
  },
  {
    name: '周鸣',
    team: '洛杉矶 vs 波士顿',
    position: 'U',
    points: '24.3',
    salary: '5.6',
    look: 5,
    shirt: '#552583',
  },
];

/** The lineup editor with the first `count` places filled. */
export function editor(count: number): string {
  const left = 50 - squad.slice(0, count).reduce((sum, { salary }) => sum + Number(salary), 0);
  const empty = (y: number, position: string) =>
    rect(0, y, W, 138, { fill: white }) +
    rect(24, y + 137, W - 48, 1.5, { fill: day.line }) +
    badge(position, 52, y + 69) +
    circle(140, y + 69, 45, {
      fill: '#F4F6FC',
      stroke: '#C6CDDF',
      'stroke-width': 3,
      'stroke-dasharray': '9 7',
    }) +
    path(`M124 ${y + 69}H156M140 ${y + 53}V${y + 85}`, stroke(blue, 5)) +
    words('挑选球员', 206, y + 80, 30, { fill: blue });
  return (
    page() +
    navBar('创建阵容') +
    rect(0, 128, W, 132, { fill: night.card }) +
    figures(`$${left.toFixed(1)}`, 190, 198, 50, { fill: mint, ...middle }) +
    words('剩余工资', 190, 238, 24, { fill: quiet.soft, ...middle }) +
    figures(count < 6 ? `$${(left / (6 - count)).toFixed(1)}` : '－', 560, 198, 50, {
      fill: white,
      ...middle,
    }) +
    words('人均可用', 560, 238, 24, { fill: quiet.soft, ...middle }) +
    squad
      .map((row, i) =>
        i < count ? playerRow(260 + i * 138, row, 138) : empty(260 + i * 138, row.position),
      )
      .join('') +
    rect(0, 1166, W, 168, { fill: white }) +
    rect(0, 1166, W, 2, { fill: day.line }) +
    outlined(22, 1190, 340, 130, '随机阵容') +
    button(
      386,
      1190,
      340,
      130,
      '确认参赛',
      count < 6 ? '#C6CDDF' : mint,
      count < 6 ? white : night.ground,
    )
  );
}

export const selector = () =>
  page() +
  navBar('选择控卫') +
  rect(0, 128, W, 215, { fill: white }) +
  rect(30, 154, 690, 72, { rx: 36, fill: '#F0F2F9' }) +
  words('搜索球员', 86, 201, 28, { fill: quiet.soft }) +
  ['场均得分', '工资', '比赛']
    .map((name, i) =>
      words(name, 130 + i * 245, 300, 28, { fill: i ? quiet.mid : blue, bold: !i, ...middle }),
    )
    .join('') +
  rect(90, 320, 80, 5, { rx: 2.5, fill: blue }) +
  [
    squad[0],
    { ...squad[1], position: 'PG' },
    { ...squad[5], position: 'PG' },
    { ...squad[2], position: 'PG', name: '方一舟', look: 9 },
    { ...squad[3], position: 'PG', name: '许诺', look: 12 },
  ]
    .map((row, i) => playerRow(343 + i * 171, { ...row, added: false }, 171))
    .join('');

/** Lineup on the court, and the way on. */
export const entered = () =>
  page(night.ground) +
  glow(W / 2, 230, 420, mint, 0.28) +
  statusBar() +
  circle(W / 2, 176, 54, { fill: mint }) +
  path('M348 178L368 198L404 158', stroke(night.ground, 10)) +
  words('阵容创建成功!', W / 2, 300, 50, { bold: true, fill: white, ...middle }) +
  words('新手训练营 · 今天 19:30 开赛', W / 2, 350, 28, { fill: quiet.soft, ...middle }) +
  group(
    {},
    rect(40, 396, 670, 640, { rx: 24, fill: linear(['#D98A45', '#B8652B']) }),
    at(60, 416, 6.3, courtLines('#FFE9CF', 0.6)),
  ) +
  squad
    .map((row, i) => {
      const [x, y] = [
        [180, 860],
        [570, 860],
        [600, 640],
        [150, 640],
        [375, 560],
        [375, 800],
      ][i];
      return (
        at(x, y, 1, portrait(lookOf(row.look, row.shirt), white)) +
        badge(row.position, x, y - 62) +
        words(row.name, x, y + 84, 26, { bold: true, fill: white, ...middle })
      );
    })
    .join('') +
  rect(0, 1166, W, 168, { fill: night.card }) +
  rect(23, 1191, 360, 128, { rx: 14, fill: night.card, stroke: white, 'stroke-width': 3 }) +
  words('返回大厅', 203, 1266, 31, { bold: true, fill: white, 'letter-spacing': 2, ...middle }) +
  button(398, 1190, 330, 130, '我的赛事');

export const ranking = (rows = 4) =>
  nightScene(W, H, [gold, blue]) +
  confetti(W, 640, 70, [gold, mint, blue, white], 5) +
  statusBar() +
  at(W / 2, 268, 2.5, trophy()) +
  words('比赛结束', W / 2, 470, 58, { bold: true, fill: white, 'letter-spacing': 8, ...middle }) +
  [
    ['1', '我', '238.4', '120'],
    ['2', '风之子', '231.0', '80'],
    ['3', '绝杀先生', '226.7', '50'],
    ['4', '板凳匪徒', '219.5', '30'],
    ['5', '小前锋', '214.2', '20'],
    ['6', '夜场主力', '208.8', '10'],
  ]
    .slice(0, rows)
    .map(([rank, name, points, prize], i) => {
      const y = 520 + i * 122;
      return (
        rect(50, y, 650, 106, { rx: 16, fill: i ? night.raised : blue }) +
        figures(rank, 96, y + 68, 44, { fill: i ? quiet.soft : white, ...middle }) +
        at(170, y + 53, 0.7, portrait(lookOf(i * 3 + 4, i ? '#6A6E86' : '#552583'))) +
        words(name, 226, y + 64, 30, { bold: !i, fill: white }) +
        figures(points, 470, y + 66, 38, { fill: white, ...middle }) +
        amount(prize, 622, y + 66, 36, metal.light)
      );
    })
    .join('');
