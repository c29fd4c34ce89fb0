/*
 * Draws the tutorial pages, an animated tapping finger and a button. A page with a highlight is
 * layered in a fixed order: the app screen, `spotlight` to dim what surrounds an area, then `says`
 * for the bubble, which would be dimmed too if it came earlier. The highlights are literal page
 * coordinates, so moving something in a screen means moving them here as well. Pages that ask for
 * no particular tap end with `tapAnywhere`.
 */
import { logo } from '../brand.ts';
import { metal, mint, night, orange, white } from '../palette.ts';
import { picture } from '../picture.ts';
import { nightScene } from '../scenes.ts';
import { builder, playerList } from '../screens/builder.ts';
import { fadedEnds, says, spotlight, tapAnywhere } from '../screens/callouts.ts';
import { contestInfo, contestList } from '../screens/contests.ts';
import { lobby } from '../screens/lobby.ts';
import { entered, ranking } from '../screens/results.ts';
import { squad } from '../screens/samples.ts';
import { H, middle, W } from '../screens/widgets.ts';
import { at, ellipse, linear, path, rect, slant, stroke } from '../svg.ts';
import { figures, words } from '../text.ts';
import { coin } from '../things.ts';

const pages: Record<string, () => string> = {
  one: () =>
    nightScene(W, H) +
    fadedEnds() +
    at(W / 2, 330, 3.3, logo()) +
    words('三分钟，学会范特西', W / 2, 620, 52, { bold: true, fill: white, ...middle }) +
    ['挑一场竞赛', '挑选球员，不超工资帽', '真实比赛得分，排名赢奖励']
      .map(
        (line, i) =>
          slant(128, 716 + i * 118, 18, 62, { fill: mint }) +
          figures(`${i + 1}`, 196, 764 + i * 118, 58, { fill: mint, ...middle }) +
          words(line, 244, 759 + i * 118, 35, { fill: white }),
      )
      .join('') +
    tapAnywhere(),
  // With two lines of text the bubble is 196 high, so it ends at 596 and its tip reaches 626, just
  // short of the highlight at 643.
  two: () =>
    lobby() +
    spotlight(3, 643, 744, 234) +
    says('第 1 步', ['今晚有篮球比赛。点开「篮球」，', '选一个联赛，看看有哪些竞赛。'], 400, {
      x: 200,
      up: false,
    }),
  three: () =>
    contestList() +
    spotlight(20, 614, 715, 195) +
    says('第 2 步', ['奖池、人数和入场费都在卡片上，', '先从新手竞赛开始吧。'], 860, {
      x: 200,
      up: true,
    }),
  four: () =>
    contestInfo() +
    spotlight(380, 1188, 352, 132) +
    says('第 3 步', ['看完奖励和规则，', '点「创建阵容」开始组队。'], 936, { x: 556, up: false }),
  five: () =>
    builder(0) +
    spotlight(6, 130, 738, 78) +
    says(
      '工资帽',
      [
        '每名球员都有工资，全队加起来不能',
        '超过这场竞赛的工资帽。球星越多，',
        '剩下的钱越少，取舍就是乐趣所在。',
      ],
      262,
      { x: 130, up: true },
    ) +
    tapAnywhere(1264),
  // Highlights the second player: rows in `playerList` are 152 high and this one is centred on 276
  // + 152 = 428, so it spans 352 to 504.
  six: () =>
    playerList() +
    spotlight(3, 350, 744, 156) +
    says('第 4 步', ['比一比场均得分和工资，', '点「+」签下你看好的球员。'], 560, {
      x: 650,
      up: true,
    }),
  // Covers the salary line and the first slot together: slots start at 208 and are 160 high, and
  // 130 + 238 = 368 is where the first one ends.
  seven: () =>
    builder(1) +
    spotlight(3, 130, 744, 238) +
    says('签约成功', ['控卫到位！上方会告诉你还剩多少', '工资可用，人均还能花多少。'], 422, {
      x: 200,
      up: true,
    }) +
    tapAnywhere(1264),
  eight: () =>
    builder(1) +
    spotlight(146, 1044, 474, 108) +
    says('第 5 步', ['点空位，把其余位置也选满。', '拿不定主意，就试试「随机生成」。'], 794, {
      x: 350,
      up: false,
    }),
  nine: () =>
    builder(squad.length) +
    spotlight(380, 1188, 352, 132) +
    says('第 6 步', ['位置选满，工资也没超。', '点「确认创建」，开赛前还能修改。'], 936, {
      x: 556,
      up: false,
    }),
  ten: () =>
    entered() +
    spotlight(22, 1188, 358, 132) +
    says('第 7 步', ['你的阵容已经站上球场！返回大厅，', '开赛后在「我的赛事」看实时得分。'], 936, {
      x: 200,
      up: false,
    }),
  // No area is highlighted here, so the fade is added directly; `spotlight` would bring its own.
  eleven: () =>
    ranking() +
    fadedEnds() +
    words('球员在真实比赛里的表现，', W / 2, 1078, 32, { fill: white, ...middle }) +
    words('就是你的得分。第一名，是你！', W / 2, 1128, 32, { fill: white, ...middle }) +
    tapAnywhere(),
};

/** A hand that taps: down for two frames, a ring of light spreading from the finger. */
function finger(frame: number): string {
  // One entry per frame, so this array and the next must stay as long as the `frames: 8` given
  // below. A press of 8 moves the hand 4.8 up and 2.4 right, which brings the fingertip near the
  // ring's centre.
  const press = [0, 0, 4, 8, 8, 4, 0, 0][frame];
  const ring = [0, 0, 0, 10, 18, 24, 0, 0][frame];
  const hand =
    'M-6 -30a7 7 0 0 1 14 0V-6l17 4a9 9 0 0 1 7 10l-3 18a12 12 0 0 1-12 10H2a14 14 0 0 1-11-6L-22 12a6 6 0 0 1 9-8l7 7z';
  // The ring is painted first so that the hand covers it, and a size of 0 draws none. At 24 its
  // radii are 30 and 23.2, which with the stroke just fits under the picture's top edge.
  return (
    (ring ? ellipse(42, 26, ring + 6, ring * 0.8 + 4, stroke(orange, 5)) : '') +
    at(
      42 + press * 0.3,
      54 + (8 - press) * 0.6,
      0.86,
      path(hand, {
        fill: white,
        stroke: night.ground,
        'stroke-width': 4,
        'stroke-linejoin': 'round',
      }) + path('M8 -4V4M17 0V7', stroke('#C6CDDF', 3)),
    )
  );
}

/**
 * The button gets its depth from a dark copy 14 units lower, which has to be painted first.
 */
export const tutorialPictures = [
  ...Object.entries(pages).map(([name, draw]) =>
    picture(`tutorial/Novice-${name}.jpg`, [W, H], draw),
  ),
  picture('tutorial/finger.gif', [132, 90], finger, { frames: 8, delay: 110 }),
  picture(
    'tutorial/bnt.png',
    [688, 306],
    () =>
      rect(24, 78, 640, 150, { rx: 75, fill: '#7A3E00' }) +
      rect(24, 64, 640, 150, { rx: 75, fill: linear([metal.light, metal.base, metal.shade]) }) +
      rect(44, 76, 600, 52, { rx: 26, fill: white, 'fill-opacity': 0.28 }) +
      at(120, 139, 0.86, coin()) +
      words('现在就去赢', 372, 160, 62, {
        bold: true,
        fill: '#4A2600',
        'letter-spacing': 6,
        ...middle,
      }),
  ),
];
