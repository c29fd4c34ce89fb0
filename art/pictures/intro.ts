/*
 * Paints the four full-screen introduction pictures. Each scene is one string of SVG, joined from
 * back to front: night backdrop, glow, objects and finally the headline. `W` and `H` are both the
 * canvas size and the coordinate space of the app screens, which is why `phone` can take a
 * complete screen and merely shrink it. Player looks are chosen by number and shirt colour, so
 * equal arguments repeat the same player in different scenes.
 */
import { blue, gold, mint, night, white } from '../palette.ts';
import { lookOf, player, portrait } from '../people.ts';
import { picture } from '../picture.ts';
import { confetti, courtLines, nightScene } from '../scenes.ts';
import { builder } from '../screens/builder.ts';
import { ranking } from '../screens/results.ts';
import { squad } from '../screens/samples.ts';
import { badge, H, middle, W } from '../screens/widgets.ts';
import {
  at,
  blur,
  circle,
  clip,
  ellipse,
  glow,
  group,
  linear,
  path,
  polygon,
  rect,
  slant,
  stroke,
} from '../svg.ts';
import { figures, words } from '../text.ts';
import {
  basketball,
  coin,
  coupon,
  football,
  gamepad,
  gift,
  redPocket,
  shadow,
  ticket,
  trophy,
} from '../things.ts';

/**
 * A headline with its mint stroke, above the pager's dots. The tallest phones show only the middle
 * 546 units of the width, so text and objects must stay inside them.
 */
const headline = (title: string, line: string, y = 1010) =>
  slant(W / 2 - 34, y - 110, 60, 12, { fill: mint }) +
  words(title, W / 2, y, 48, { bold: true, fill: white, 'letter-spacing': 4, ...middle }) +
  words(line, W / 2, y + 66, 32, { fill: '#B9C3E0', 'letter-spacing': 2, ...middle });

/** A phone with one of the app's screens on it. */
function phone(x: number, y: number, scale: number, screen: string, turn = 0): string {
  // Frame and screen are drawn at full screen size and scaled together, so x and y mark the
  // screen's top left corner, not the phone's middle. The two body layers extend 26 and 14 units
  // beyond the screen, and the corner radii of 96, 84 and 72 shrink with them to keep the curves
  // nearly parallel. The clip stops the screen's square corners from showing, and the dark pill
  // comes last because the screen would cover it.
  return at(
    x,
    y,
    scale,
    rect(-6, 40, W + 12, H + 12, { rx: 80, fill: '#000', 'fill-opacity': 0.5, filter: blur(30) }) +
      rect(-26, -26, W + 52, H + 52, { rx: 96, fill: linear(['#4B5170', '#14161F'], 50) }) +
      rect(-14, -14, W + 28, H + 28, { rx: 84, fill: '#0B0C12' }) +
      group({ 'clip-path': clip(rect(0, 0, W, H, { rx: 72 })) }, screen) +
      rect(W / 2 - 90, 12, 180, 30, { rx: 15, fill: '#0B0C12' }),
    turn,
  );
}

/** A lineup player's card, with face, position and score. */
const pick = (
  x: number,
  y: number,
  scale: number,
  turn: number,
  look: number,
  shirt: string,
  code: string,
  score: string,
) =>
  at(
    x,
    y,
    scale,
    rect(-104, -142, 208, 300, { rx: 26, fill: '#000', 'fill-opacity': 0.45, filter: blur(12) }) +
      rect(-108, -156, 216, 304, { rx: 26, fill: white }) +
      group(
        { 'clip-path': clip(rect(-96, -144, 192, 206, { rx: 18 })) },
        rect(-96, -144, 192, 206, { fill: linear([shirt, night.card], 70) }),
        polygon(
          [
            [20, -144],
            [70, -144],
            [10, 62],
            [-40, 62],
          ],
          { fill: white, 'fill-opacity': 0.14 },
        ),
        at(0, -38, 1.95, player(lookOf(look, shirt))),
      ) +
      badge(code, -58, 104, 1.25) +
      figures(score, 88, 118, 52, { fill: night.card, 'text-anchor': 'end' }),
    turn,
  );

/**
 * The court is stretched by 8.2 across but only 3.6 down, which flattens it into a floor. The
 * middle card is painted after the two side cards so that it lies in front wherever they meet.
 */
const teamUp = () =>
  nightScene(W, H, [mint, blue]) +
  glow(W / 2, 470, 420, blue, 0.5) +
  group(
    { transform: 'translate(-35 520) scale(8.2 3.6)' },
    group({ opacity: 0.5 }, courtLines(mint, 0.45)),
  ) +
  pick(187, 476, 0.62, -9, 2, '#E5344A', 'SF', '30.5') +
  pick(563, 476, 0.62, 9, 7, '#00A76A', 'PF', '26.9') +
  pick(W / 2, 410, 1.04, 0, 4, '#5B2DA8', 'PG', '38.6') +
  at(178, 752, 1.3, shadow() + basketball(), -10) +
  at(580, 760, 1.15, shadow() + football(), 8) +
  at(W / 2, 770, 1.3, shadow(70, 42) + gamepad()) +
  headline('真实比赛，你来组队', '篮球、足球、电竞，天天有好戏');

/**
 * The argument for the builder screen follows the length of the sample squad, so it changes along
 * with that data. Look 4 with shirt #5B2DA8 is also the middle card of `teamUp`; change both to
 * keep the same player in the two scenes. The labels follow the phone in the string because they
 * lie on top of it.
 */
const budget = () =>
  nightScene(W, H, [blue, mint]) +
  glow(W / 2, 480, 430, mint, 0.32) +
  phone(180, 116, 0.52, builder(squad.length), 0) +
  at(
    210,
    436,
    0.9,
    rect(-104, -58, 208, 116, { rx: 24, fill: mint }) +
      words('工资帽', 0, 2, 44, { bold: true, fill: night.ground, ...middle }) +
      words('精打细算', 0, 38, 24, { fill: night.ground, ...middle }),
    -7,
  ) +
  at(
    520,
    600,
    1,
    rect(-96, -96, 192, 192, { rx: 34, fill: white }) +
      at(0, -16, 1.08, portrait(lookOf(4, '#5B2DA8'))) +
      words('已签下', 0, 78, 26, { bold: true, fill: night.card, ...middle }) +
      circle(82, -82, 27, { fill: mint }) +
      path('M70 -82L79 -73L95 -91', stroke(night.ground, 6)),
    8,
  ) +
  headline('一套阵容，一份工资帽', '会选人，比认识球星更重要');

/**
 * Each row is x, y, points, action and turn. Numbers and strings share the array, so the elements
 * are typed as a union and the casts pick the right half; the compiler would not notice two
 * swapped columns of the same type. The join with an empty string matters, as adding the array
 * directly would put commas into the markup.
 */
const live = () =>
  nightScene(W, H, [gold, blue]) +
  glow(W / 2, 460, 430, gold, 0.28) +
  phone(180, 116, 0.52, ranking(6), 0) +
  [
    [205, 330, '+3', '三分命中', -6],
    [545, 420, '+2', '抢断', 7],
    [205, 640, '+1.5', '助攻', 5],
  ]
    .map(([x, y, points, what, turn]) =>
      at(
        x as number,
        y as number,
        0.9,
        rect(-98, -54, 196, 108, { rx: 24, fill: night.raised, stroke: mint, 'stroke-width': 4 }) +
          figures(points as string, 0, 8, 54, { fill: mint, ...middle }) +
          words(what as string, 0, 38, 23, { fill: white, ...middle }),
        turn as number,
      ),
    )
    .join('') +
  headline('他得分，你就得分', '每一次出手，都写进你的排名');

/**
 * Thickness comes from drawing a shape twice: the darker ellipse lies 14 units below the lighter
 * one, and the darker button 10 below its face. The headline is raised to 920, so its second line
 * sits at 986 and leaves room for the button, which starts at 1086. The button's middle is 182 +
 * 195 = 377, where its label is centred.
 */
const win = () =>
  nightScene(W, H, [gold, '#7B4DFF']) +
  glow(W / 2, 400, 440, gold, 0.5) +
  confetti(W, 770, 80, [gold, mint, blue, white, '#FF5A46'], 23) +
  ellipse(W / 2, 690, 264, 46, { fill: linear([blue, '#1A3FA8'], 0) }) +
  ellipse(W / 2, 676, 264, 46, { fill: '#4C83FF' }) +
  at(W / 2, 420, 4.8, trophy()) +
  at(190, 610, 1.7, gift(), -6) +
  at(568, 604, 1.6, redPocket(), 9) +
  at(218, 690, 1.1, coin(), -8) +
  at(300, 716, 0.9, coin(), 6) +
  at(540, 706, 1.15, coin(), 10) +
  at(450, 722, 0.8, coin()) +
  at(180, 170, 1.2, ticket()) +
  at(580, 170, 1.05, coupon(), 14) +
  headline('赢下奖池，兑换好礼', '第一份点券已经为你备好', 920) +
  rect(182, 1096, 390, 124, { rx: 62, fill: '#008F78' }) +
  rect(182, 1086, 390, 124, { rx: 62, fill: linear([mint, '#00C2D6'], 0) }) +
  words('立即开始', 377, 1165, 46, {
    bold: true,
    fill: night.ground,
    'letter-spacing': 8,
    ...middle,
  });

/**
 * The position in this array sets the file number: `teamUp` at index 0 becomes intro-1.jpg and
 * `win` at index 3 becomes intro-4.jpg. Reordering the scenes therefore changes the contents of
 * existing paths.
 */
export const introPictures = [teamUp, budget, live, win].map((draw, i) =>
  picture(`tutorial/intro-${i + 1}.jpg`, [W, H], draw),
);
