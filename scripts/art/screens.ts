import { glyph } from './glyphs.ts';
import { blue, day, gold, metal, mint, night, quiet, white } from './palette.ts';
import { lookOf, portrait } from './people.ts';
import { confetti, courtLines, nightScene } from './scenes.ts';
import { at, circle, clip, glow, group, linear, path, polygon, rect, stroke } from './svg.ts';
import { figures, letters, words } from './text.ts';
import { basketball, football, gamepad, medal, trophy } from './things.ts';
import { amount, badge, button, card, contestCard, H, navBar, outlined, playerRow, type Row, statusBar, W } from './ui.ts';

/** The app's screens as the tutorial, the intro and the help pages show them. */

const middle = { 'text-anchor': 'middle' } as const;
const page = (ground: string = day.ground) => rect(0, 0, W, H, { fill: ground });

/** The lobby: three sports to open, basketball where the second page wants the press. */
export function lobby(): string {
  const section = (y: number, name: string, body: string, colors: readonly [string, string], leagues: string) =>
    group({ 'clip-path': clip(rect(0, y, W, 230)) },
      rect(0, y, W, 230, { fill: linear([night.raised, night.card], 20) }), glow(620, y + 60, 260, colors[0], 0.5), polygon([[520, y], [600, y], [540, y + 230], [460, y + 230]], { fill: colors[1], 'fill-opacity': 0.12 }),
      at(590, y + 128, 1.9, body), words(name, 56, y + 112, 54, { bold: true, fill: white, 'letter-spacing': 6 }), words(leagues, 58, y + 164, 27, { fill: quiet.soft })) +
    rect(0, y + 229, W, 1.5, { fill: night.line });
  return (
    page(night.ground) + rect(0, 0, W, 128, { fill: night.card }) + statusBar() + letters('ZEMBRIX', W / 2, 98, 44, { fill: white, 'font-style': 'italic', 'letter-spacing': 3, ...middle }) +
    rect(0, 128, W, 285, { fill: linear(['#183C9E', '#0E2160'], 30) }) + glow(560, 270, 240, mint, 0.4) + at(590, 268, 1.7, trophy()) +
    words('今晚开打', 56, 248, 54, { bold: true, fill: white }) + words('选一组球员，赢一份奖池', 58, 306, 30, { fill: '#BFD0FF' }) +
    section(413, '足球', football(), ['#00BA6B', mint], '西甲 · 英超 · 欧冠 · 中超') + section(643, '篮球', basketball(), ['#FF8E00', gold], 'NBA · CBA') + section(873, '电竞', gamepad(), [blue, mint], '英雄联盟 · 王者荣耀 · DOTA2') +
    rect(0, 1234, W, 100, { fill: night.card }) + (['bolt', 'trophy', 'file', 'chat', 'person'] as const).map((name, i) => glyph(name, i ? quiet.mid : mint, 48, 51 + i * 150, 1258)).join('')
  );
}

export const contestList = () =>
  page() + navBar('NBA') + rect(0, 128, W, 84, { fill: night.card }) + words('推荐', 110, 182, 30, { bold: true, fill: white, ...middle }) + rect(76, 204, 68, 6, { rx: 3, fill: mint }) +
  ['五五开', '冠军赛', '单挑'].map((name, i) => words(name, 270 + i * 160, 182, 30, { fill: quiet.soft, ...middle })).join('') +
  contestCard(232, '周末巅峰赛', '86/100', '10', '1,200') + contestCard(421, '单挑擂台', '1/2', '5', '9') +
  contestCard(619, '新手训练营', '42/50', '5', '500') + contestCard(822, '今夜三分雨', '17/30', '8', '260') + contestCard(1025, '九人大阵容', '60/200', '20', '4,000');

export const contestInfo = () =>
  page(white) + rect(0, 0, W, 430, { fill: linear(['#F47A20', '#8F2D12', night.card], 75) }) + group({ opacity: 0.25 }, at(40, 40, 6.7, courtLines(white, 0.5))) + statusBar() + path('M50 66L32 84L50 102', stroke(white, 5)) +
  words('新手训练营', W / 2, 190, 50, { bold: true, fill: white, ...middle }) + words('今天 19:30 开赛', W / 2, 244, 28, { fill: '#FFE0C2', ...middle }) +
  [['42/50', '参赛者'], ['500', '总奖池'], ['5', '入场点券']].map(([value, name], i) => figures(value, 145 + i * 230, 340, 52, { fill: white, ...middle }) + words(name, 145 + i * 230, 382, 25, { fill: '#FFE0C2', ...middle })).join('') +
  words('奖励', 40, 506, 32, { bold: true, fill: night.card }) +
  [['1', '120'], ['2', '80'], ['3', '50']].map(([rank, prize], i) => at(78, 582 + i * 108, 0.72, medal(rank)) + words(`第 ${rank} 名`, 140, 596 + i * 108, 30, { fill: night.card }) + amount(prize, 640, 598 + i * 108, 42, '#E59A00')).join('') +
  words('今晚的比赛', 40, 918, 32, { bold: true, fill: night.card }) + [0, 1].map(i => card(40 + i * 345, 946, 325, 130, '#F4F6FC') + words(i ? '金州  vs  休斯敦' : '洛杉矶  vs  波士顿', 202 + i * 345, 1022, 28, { bold: true, fill: night.card, ...middle })).join('') +
  rect(0, 1166, W, 168, { fill: white }) + rect(0, 1166, W, 2, { fill: day.line }) + outlined(22, 1190, 340, 130, '已有阵容') + button(386, 1190, 340, 130, '创建阵容');

export const squad: Row[] = [
  { name: '陆远帆', team: '洛杉矶 vs 波士顿', position: 'PG', points: '48.6', salary: '9.8', look: 4, shirt: '#552583' },
  { name: '林越', team: '金州 vs 休斯敦', position: 'SG', points: '39.2', salary: '8.1', look: 1, shirt: '#1D428A' },
  { name: '赵承', team: '休斯敦 vs 金州', position: 'SF', points: '33.5', salary: '7.2', look: 2, shirt: '#CE1141' },
  { name: '高翔宇', team: '波士顿 vs 洛杉矶', position: 'PF', points: '30.9', salary: '6.4', look: 7, shirt: '#007A33' },
  { name: '石磊', team: '金州 vs 休斯敦', position: 'C', points: '35.7', salary: '7.5', look: 3, shirt: '#1D428A' },
  { name: '周鸣', team: '洛杉矶 vs 波士顿', position: 'U', points: '24.3', salary: '5.6', look: 5, shirt: '#552583' },
];

/** The lineup editor with the first `count` places filled. */
export function editor(count: number): string {
  const left = 50 - squad.slice(0, count).reduce((sum, { salary }) => sum + Number(salary), 0);
  const empty = (y: number, position: string) =>
    rect(0, y, W, 138, { fill: white }) + rect(24, y + 137, W - 48, 1.5, { fill: day.line }) + badge(position, 52, y + 69) +
    circle(140, y + 69, 45, { fill: '#F4F6FC', stroke: '#C6CDDF', 'stroke-width': 3, 'stroke-dasharray': '9 7' }) + path(`M124 ${y + 69}H156M140 ${y + 53}V${y + 85}`, stroke(blue, 5)) + words('挑选球员', 206, y + 80, 30, { fill: blue });
  return (
    page() + navBar('创建阵容') + rect(0, 128, W, 132, { fill: night.card }) +
    figures(`$${left.toFixed(1)}`, 190, 198, 50, { fill: mint, ...middle }) + words('剩余工资', 190, 238, 24, { fill: quiet.soft, ...middle }) +
    figures(count < 6 ? `$${(left / (6 - count)).toFixed(1)}` : '－', 560, 198, 50, { fill: white, ...middle }) + words('人均可用', 560, 238, 24, { fill: quiet.soft, ...middle }) +
    squad.map((row, i) => (i < count ? playerRow(260 + i * 138, row, 138) : empty(260 + i * 138, row.position))).join('') +
    rect(0, 1166, W, 168, { fill: white }) + rect(0, 1166, W, 2, { fill: day.line }) + outlined(22, 1190, 340, 130, '随机阵容') +
    button(386, 1190, 340, 130, '确认参赛', count < 6 ? '#C6CDDF' : mint, count < 6 ? white : night.ground)
  );
}

export const selector = () =>
  page() + navBar('选择控卫') + rect(0, 128, W, 215, { fill: white }) + rect(30, 154, 690, 72, { rx: 36, fill: '#F0F2F9' }) + words('搜索球员', 86, 201, 28, { fill: quiet.soft }) +
  ['场均得分', '工资', '比赛'].map((name, i) => words(name, 130 + i * 245, 300, 28, { fill: i ? quiet.mid : blue, bold: !i, ...middle })).join('') + rect(90, 320, 80, 5, { rx: 2.5, fill: blue }) +
  [squad[0], { ...squad[1], position: 'PG' }, { ...squad[5], position: 'PG' }, { ...squad[2], position: 'PG', name: '方一舟', look: 9 }, { ...squad[3], position: 'PG', name: '许诺', look: 12 }].map((row, i) => playerRow(343 + i * 171, { ...row, added: false }, 171)).join('');

/** Lineup on the court, and the way on. */
export const entered = () =>
  page(night.ground) + glow(W / 2, 230, 420, mint, 0.28) + statusBar() + circle(W / 2, 176, 54, { fill: mint }) + path('M348 178L368 198L404 158', stroke(night.ground, 10)) +
  words('阵容创建成功!', W / 2, 300, 50, { bold: true, fill: white, ...middle }) + words('新手训练营 · 今天 19:30 开赛', W / 2, 350, 28, { fill: quiet.soft, ...middle }) +
  group({}, rect(40, 396, 670, 640, { rx: 24, fill: linear(['#D98A45', '#B8652B']) }), at(60, 416, 6.3, courtLines('#FFE9CF', 0.6))) +
  squad.map((row, i) => { const [x, y] = [[180, 860], [570, 860], [600, 640], [150, 640], [375, 560], [375, 800]][i]; return at(x, y, 1, portrait(lookOf(row.look, row.shirt), white)) + badge(row.position, x, y - 62) + words(row.name, x, y + 84, 26, { bold: true, fill: white, ...middle }); }).join('') +
  rect(0, 1166, W, 168, { fill: night.card }) + rect(23, 1191, 360, 128, { rx: 14, fill: night.card, stroke: white, 'stroke-width': 3 }) + words('返回大厅', 203, 1266, 31, { bold: true, fill: white, 'letter-spacing': 2, ...middle }) + button(398, 1190, 330, 130, '我的赛事');

export const ranking = (rows = 4) =>
  nightScene(W, H, [gold, blue]) + confetti(W, 640, 70, [gold, mint, blue, white], 5) + statusBar() + at(W / 2, 268, 2.5, trophy()) + words('比赛结束', W / 2, 470, 58, { bold: true, fill: white, 'letter-spacing': 8, ...middle }) +
  [['1', '我', '238.4', '120'], ['2', '风之子', '231.0', '80'], ['3', '绝杀先生', '226.7', '50'], ['4', '板凳匪徒', '219.5', '30'], ['5', '小前锋', '214.2', '20'], ['6', '夜场主力', '208.8', '10']].slice(0, rows).map(([rank, name, points, prize], i) => {
    const y = 520 + i * 122;
    return rect(50, y, 650, 106, { rx: 16, fill: i ? night.raised : blue }) + figures(rank, 96, y + 68, 44, { fill: i ? quiet.soft : white, ...middle }) + at(170, y + 53, 0.7, portrait(lookOf(i * 3 + 4, i ? '#6A6E86' : '#552583'))) + words(name, 226, y + 64, 30, { bold: !i, fill: white }) + figures(points, 470, y + 66, 38, { fill: white, ...middle }) + amount(prize, 622, y + 66, 36, metal.light);
  }).join('');

