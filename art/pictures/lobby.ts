/*
 * Draws the lobby's pictures: tags, tooltips, section art, badges for celebrities and an animated
 * hourglass. Words on slanted plates are sized from the plate's dimensions and the length of the
 * word, while other captions have fixed sizes and positions. The hourglass is the one drawing that
 * depends on a frame number; the rest are still. Everything ends up in one exported list, where
 * the file name also carries the folder.
 */
import { duotone } from '../duotone.ts';
import { glyph } from '../glyphs.ts';
import { blue, coral, gold, metal, mint, night, white } from '../palette.ts';
import { picture } from '../picture.ts';
import { at, circle, clip, group, linear, path, polygon, rect, slant, stroke } from '../svg.ts';
import { words } from '../text.ts';
import { coin, trophy } from '../things.ts';

/**
 * With this anchor, the x given to `words` is the middle of the text and not its start.
 */
const centred = { 'text-anchor': 'middle' } as const;

/**
 * Takes the smaller of a limit from the height and one from the width, counting each character as
 * about one full em, as Chinese characters are. `新手` on 108 × 45 is held by the height: 35 × 0.74
 * = 25.9, against 77.5 / 2.4 = 32.3. `独家赛事` on 240 × 90 is held by the width: 187 / 4.4 = 42.5,
 * against 59.2. The added 0.4 also keeps the divisor above zero for an empty word. Heights of 10
 * or less give no usable size.
 */
const plateSize = (word: string, w: number, h: number) =>
  Math.min((h - 10) * 0.74, (w - h * 0.5 - 8) / (word.length + 0.4));

/** A leaning plate with a word. */
const plate = (
  word: string,
  w: number,
  h: number,
  colors: readonly string[],
  ink: string = white,
) =>
  slant(2, 2, w - 4 - (h - 4) * 0.27, h - 4, { fill: linear(colors, 0) }) +
  words(word, w / 2, h * 0.5 + 0.36 * plateSize(word, w, h), plateSize(word, w, h), {
    bold: true,
    fill: ink,
    'letter-spacing': 2,
    ...centred,
  });

/** A tooltip for the lobby, with its tip pointing up at a button. */
const note = (word: string, tip: number, body: string) =>
  path(
    `M${tip - 16} 32L${tip} 6L${tip + 16} 32H414a24 24 0 0 1 24 24v52a24 24 0 0 1-24 24H30A24 24 0 0 1 6 108V56A24 24 0 0 1 30 32z`,
    { fill: linear([mint, '#00C2D6'], 10) },
  ) +
  at(54, 82, 0.62, body) +
  words(word, 258, 94, 31, { bold: true, fill: night.ground, ...centred });

/** Sand runs down for nine frames, then the glass turns over. */
function hourglass(frame: number): string {
  // Goes from 0 to 1 over frames 0 to 9 and then stays at 1, so the sand lies still while the
  // glass turns.
  const run = Math.min(frame, 9) / 9;
  // Frame 10 is turned by 60 degrees and frame 11 by 120. A further step would make 180, where the
  // outline looks upright again, so the loop can go on with frame 0. Changing the 12 frames in the
  // list below means changing this step too.
  const turn = frame > 9 ? (frame - 9) * 60 : 0;
  const glass =
    'M-11 -17H11C11 -6 2 -4 2 0C2 4 11 6 11 17H-11C-11 6 -2 4 -2 0C-2 -4 -11 -6 -11 -17z';
  // The upper surface sinks from -17 to -2 and the lower one rises from 17 to 5. At frame 3, a
  // third of the way, 10 units are left above and 4 lie below. The rectangles are wider than the
  // glass and get their shape from the clip. The thin stream is gone from frame 9 on.
  const sand =
    rect(-12, -17 + run * 15, 24, 15 - run * 15, { fill: gold }) +
    rect(-12, 17 - run * 12, 24, run * 12, { fill: gold }) +
    (frame < 9 ? rect(-1, 0, 2, 17, { fill: gold }) : '');
  // The outline is painted after the sand to cover its clipped edge. Turning the finished drawing
  // as a whole, about its own origin at the picture's centre, keeps sand, glass and caps together.
  return at(
    24,
    24,
    1,
    path(glass, { fill: '#3B4060' }) +
      group({ 'clip-path': clip(path(glass)) }, sand) +
      path(glass, stroke(white, 2.4)) +
      path('M-14 -18.5H14M-14 18.5H14', stroke(white, 4)),
    turn,
  );
}

/**
 * The tip passed to `note` must stay between 46 and 398, or its 16 units to either side run into
 * the rounded corners. The flag is shifted by -34 because 24 × 2.8 is about 67, which centres it
 * on the origin. On the `celeb-days` rings, the dashes 198 and 66 add up to the circumference of
 * radius 42, about 264, and so draw one arc of three quarters; a new radius needs new dashes.
 */
export const lobbyPictures = [
  picture('home/hourglass.gif', [48, 48], hourglass, { frames: 12, delay: 140 }),
  picture('home/guess-game-section-logo.png', [84, 84], () => duotone('bulb'), { box: [24, 24] }),
  picture(
    'home/guess-game-section-text.png',
    [186, 48],
    () =>
      words('立即竞猜', 74, 36, 33, { bold: true, fill: mint, ...centred }) +
      path('M158 11L171 24L158 37', stroke(mint, 5)),
  ),
  picture(
    'home/guess-game-section-art.png',
    [300, 180],
    () =>
      at(118, 94, 1.4, trophy()) + at(214, 108, 0.9, coin()) + at(24, 40, 3, glyph('bulb', mint)),
  ),
  picture('home/arrow-right.png', [36, 36], () => glyph('arrowRight', white, 36, 0, 0, 2.6)),
  picture('home/exclusive.png', [240, 90], () =>
    plate('独家赛事', 240, 90, [metal.light, metal.base, metal.shade], '#4A2E00'),
  ),
  picture('home/exclusive-upcoming.png', [132, 30], () =>
    words('即将开赛', 66, 25, 27, { bold: true, fill: mint, 'letter-spacing': 3, ...centred }),
  ),
  picture('home/tag-noob.png', [108, 45], () => plate('新手', 108, 45, ['#00C9A7', '#00A3D6'])),
  picture('home/tag-superstar.png', [108, 45], () => plate('巨星', 108, 45, ['#FFB02E', coral])),
  picture('home/lighting-rod.png', [45, 66], () =>
    path('M27 2L4 37H19L15 64L41 26H25z', {
      fill: linear([metal.light, metal.base]),
      stroke: metal.base,
      'stroke-width': 3,
      'stroke-linejoin': 'round',
    }),
  ),
  picture('home/ui-flag-intro-tutor.png', [444, 138], () =>
    note('新手教程，带你上场', 390, at(-34, -34, 2.8, glyph('flag', night.ground))),
  ),
  picture('home/ui-flag-lotto-tutor.png', [444, 138], () =>
    note('六人阵容，赢累积奖池', 54, coin()),
  ),
  picture('lobby/celebTag.png', [168, 45], () =>
    plate('挑战赛', 168, 45, [metal.light, metal.base], '#4A2E00'),
  ),
  picture(
    'lobby/contest-tab-bg.png',
    [264, 192],
    () =>
      rect(6, 6, 252, 180, { rx: 16, fill: linear([night.line, night.card], 60) }) +
      group(
        { 'clip-path': clip(rect(6, 6, 252, 180, { rx: 16 })) },
        polygon(
          [
            [168, 0],
            [264, 0],
            [264, 192],
            [116, 192],
          ],
          { fill: blue, 'fill-opacity': 0.18 },
        ),
        slant(210, 0, 10, 192, { fill: mint, 'fill-opacity': 0.35 }),
      ),
  ),
  picture(
    'celebUserTitle.png',
    [204, 69],
    () =>
      slant(4, 6, 178, 50, { fill: linear([metal.light, metal.base, metal.shade], 0) }) +
      polygon(
        [
          [92, 56],
          [112, 56],
          [102, 67],
        ],
        { fill: metal.base },
      ) +
      words('超级玩家', 102, 42, 32, { bold: true, fill: '#4A2E00', ...centred }),
  ),
  picture(
    'celeb-days-bg-dark.png',
    [90, 90],
    () =>
      circle(45, 45, 42, { fill: linear([blue, '#1A3FA8'], 60) }) +
      circle(
        45,
        45,
        42,
        stroke(mint, 4, { 'stroke-dasharray': '198 66', transform: 'rotate(-120 45 45)' }),
      ),
  ),
  picture(
    'celeb-days-bg-light.png',
    [90, 90],
    () =>
      circle(45, 45, 42, { fill: '#EEF1F8' }) +
      circle(
        45,
        45,
        42,
        stroke('#C6CDDF', 4, { 'stroke-dasharray': '198 66', transform: 'rotate(-120 45 45)' }),
      ),
  ),
  picture('rank-line.png', [300, 42], () => rect(0, 0, 300, 42, { fill: linear([blue, mint], 0) })),
  picture('rank-line-half.png', [300, 42], () =>
    rect(0, 0, 300, 42, { fill: linear(['#9DBBFF', '#8FEBD9'], 0) }),
  ),
];
