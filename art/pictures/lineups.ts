/*
 * Draws the grounds that lineups stand on, together with the player placeholders, frames and
 * panels shown around them. Drawings are strings of SVG joined with `+`, so what comes later in an
 * expression is painted over what comes before. Larger grounds have their own functions, and two
 * small helpers supply a round badge and a faceless figure that several placeholders combine.
 * Pictures given a `box` are drawn in those units; the others use their pixel size as coordinates.
 */
import { ancient, battlefield, canyon, rift } from '../battlefield.ts';
import { glyph } from '../glyphs.ts';
import { blue, mint, night, white } from '../palette.ts';
import { player } from '../people.ts';
import { picture } from '../picture.ts';
import { beams, courtLines, grass, pitchLines, vignette } from '../scenes.ts';
import { at, circle, clip, glow, group, linear, path, polygon, rect, stroke } from '../svg.ts';

/** The maps and courts behind lineups. Their middle is plain, so faces and names stay readable. */

const court = () => {
  // Boards are 36 wide at a step of 37, so a line of the wood below shows between them. The
  // twentieth starts at 703 and would end at 739, past the 730 edge, which is why they are put in
  // the clipped group. Even boards lighten the wood slightly and odd ones darken it.
  const boards = Array.from({ length: 20 }, (_, i) =>
    rect(i * 37, 0, 36, 682, {
      fill: i % 2 ? '#000' : white,
      'fill-opacity': i % 2 ? 0.035 : 0.03,
    }),
  );
  // The lines come last so that neither boards nor glow dull them. They have their own units: 100
  // across become 700 pixels, from 15 to 715, which leaves equal margins. The blue area is placed
  // in pixels outside that scaled group, and its top at 14 matches the group's shift, so changing
  // the transform means moving the rectangle too.
  return (
    rect(0, 0, 730, 682, { rx: 18, fill: linear(['#E0A062', '#C97C3D', '#B5672B']) }) +
    group(
      { 'clip-path': clip(rect(0, 0, 730, 682, { rx: 18 })) },
      ...boards,
      rect(251, 14, 228, 270, { fill: '#1F5FD0', 'fill-opacity': 0.7 }),
      glow(365, 330, 380, white, 0.16),
    ) +
    group({ transform: 'translate(15 14) scale(7 6.96)' }, courtLines('#FFF4E4', 0.6))
  );
};

/**
 * The scale of 7.5 turns 100 line units into the full 750 pixels, so a new picture size needs a
 * new scale. The vignette goes on last and therefore covers the lines as well as the grass.
 */
const pitch = () =>
  grass(750, 750, 10) +
  glow(375, 330, 460, white, 0.14) +
  group({ transform: 'scale(7.5)' }, pitchLines('#E9FFF2', 100, 0.5)) +
  vignette(750, 750, 0.25);

/** The shield-shaped background for a lineup of six players in two rows. */
const shieldGround = () =>
  rect(0, 0, 750, 964, { fill: linear(['#2A2622', '#1B1B1B', '#0D0D0D']) }) +
  glow(375, 430, 430, '#8A8069', 0.6) +
  beams(750, 964, ['#8A8069', '#8A8069', '#8A8069'], 0.14) +
  at(
    375,
    470,
    8.1,
    path(
      'M0 -49C13 -42 28 -40 42 -40V-4C42 24 22 40 0 49C-22 40 -42 24 -42 -4V-40C-28 -40 -13 -42 0 -49z',
      {
        fill: '#17140F',
        'fill-opacity': 0.55,
        stroke: linear(['#C9B98F', '#6E6247'], 60),
        'stroke-width': 1.6,
      },
    ),
  ) +
  vignette(750, 964, 0.55);

/**
 * Expects a body drawn in a 100 by 100 box, as its callers set. The radius of 47 leaves 3 units
 * free on each side, and the clip uses the same circle, so shoulders that reach further are cut
 * along the rim.
 */
const disc = (ground: readonly string[], body: string) =>
  circle(50, 50, 47, { fill: linear(ground) }) +
  group({ 'clip-path': clip(circle(50, 50, 47)) }, body);
/**
 * Head and shoulders share one colour and read as a single silhouette. The shirt's lower edge
 * lands at 52 + 0.9 × 52 = 98.8, just below the rim of `disc` at 97, so no gap shows there.
 * `default_user.png` uses the figure without a disc: at scale 1.7 and shifted by 2, that edge
 * comes to about 170 of 171 pixels.
 */
const nobody = (shirt: string) =>
  at(
    50,
    52,
    0.9,
    path('M-46 52C-44 26 -28 20 -13 17H13C28 20 44 26 46 52z', { fill: shirt }) +
      circle(0, -8, 22, { fill: shirt }),
  );

/**
 * Rounded maps are PNG because the corners outside the clip stay transparent, which JPEG can't
 * store; the JPEG grounds fill their whole rectangle. In `lol-player-bg-oval.png` one diamond is
 * turned in quarter steps about 103.5, half of 207, so ring and diamonds must keep that centre.
 * The strip at the foot of `Score_bg.png` repeats the card's corner radius of 26, and the outline
 * is painted after it to cover the seam. The team badges centre their glyph by hand: 22 + 56 + 22
 * fills the box of 100.
 */
export const lineupPictures = [
  picture('basketball-court.png', [730, 682], court),
  picture('soccer-field.png', [750, 750], pitch),
  picture('lol-map.png', [750, 750], () =>
    group(
      { 'clip-path': clip(rect(0, 0, 750, 750, { rx: 36 })) },
      battlefield(750, 750, rift, 0.42),
    ),
  ),
  picture('lol-map-real.png', [750, 750], () =>
    group(
      { 'clip-path': clip(rect(0, 0, 750, 750, { rx: 36 })) },
      battlefield(750, 750, rift, 0.12),
    ),
  ),
  picture('dota2-map.jpg', [750, 750], () => battlefield(750, 750, ancient, 0.4)),
  picture('dota2-shield-bg.jpg', [750, 964], shieldGround),
  picture('kog-map.jpg', [750, 750], () => battlefield(750, 750, canyon, 0.4)),
  picture('kog-map-real.jpg', [750, 988], () => battlefield(750, 988, canyon, 0.12)),
  picture(
    'lol-player-bg-line.png',
    [296, 222],
    () =>
      path('M10 212L84 138H210L286 62', stroke('#5BD3F5', 4, { 'stroke-opacity': 0.75 })) +
      circle(10, 212, 7, { fill: '#5BD3F5' }) +
      rect(274, 50, 20, 20, { fill: '#5BD3F5', transform: 'rotate(45 284 60)' }),
  ),
  picture(
    'lol-player-bg-oval.png',
    [207, 207],
    () =>
      circle(103.5, 103.5, 97, stroke(linear(['#F0D28A', '#9A7430'], 60), 7)) +
      [0, 90, 180, 270]
        .map(turn =>
          group(
            { transform: `rotate(${turn} 103.5 103.5)` },
            polygon(
              [
                [92, 7],
                [103.5, -2],
                [115, 7],
                [103.5, 20],
              ],
              { fill: '#F0D28A' },
            ),
          ),
        )
        .join(''),
  ),
  picture(
    'dota2-player-bg.png',
    [330, 330],
    () =>
      path('M165 14L300 60V180C300 248 236 296 165 318C94 296 30 248 30 180V60z', {
        fill: '#1A130D',
        'fill-opacity': 0.7,
        stroke: linear(['#D9714F', '#7A1512'], 60),
        'stroke-width': 9,
        'stroke-linejoin': 'round',
      }) +
      polygon(
        [
          [140, 14],
          [165, 0],
          [190, 14],
          [165, 34],
        ],
        { fill: '#D9714F' },
      ),
  ),
  picture(
    'player-direction.png',
    [150, 108],
    () =>
      path('M75 8L142 70L75 46L8 70z', { fill: mint, 'fill-opacity': 0.85 }) +
      path('M75 42L124 98L75 78L26 98z', { fill: mint, 'fill-opacity': 0.4 }),
  ),
  picture(
    'Score_bg.png',
    [180, 180],
    () =>
      rect(4, 4, 172, 172, { rx: 26, fill: linear([white, '#EEF3FB']) }) +
      path('M4 140H176V150a26 26 0 0 1-26 26H30a26 26 0 0 1-26-26z', { fill: '#E2E9F6' }) +
      rect(4, 4, 172, 172, { rx: 26, fill: 'none', stroke: '#D5DEEF', 'stroke-width': 4 }),
  ),
  picture('default_user.png', [186, 171], () => at(8, 2, 1.7, nobody('#C6CFE2'))),
  picture(
    'default_avatar.png',
    [120, 120],
    () =>
      disc(
        ['#DCE5F8', '#BFCDEC'],
        at(50, 54, 0.94, player({ skin: '#F2C6A0', hair: night.line, shirt: blue, style: 2 })),
      ),
    { box: [100, 100] },
  ),
  picture(
    'esports-player.png',
    [126, 126],
    () =>
      disc(
        ['#E4E9F5', '#D0D8EA'],
        nobody('#AEB9D3') +
          at(
            50,
            50,
            1,
            path(
              'M-24 -14a24 24 0 0 1 48 0M-24 -16v16M24 -16v16M-22 4q0 12 12 14',
              stroke(blue, 5),
            ),
          ),
      ),
    { box: [100, 100] },
  ),
  ...(['dota2', 'lol'] as const).map(game =>
    picture(
      `${game}-team-player.png`,
      [126, 126],
      () =>
        disc(
          game === 'lol' ? ['#1A6A8E', '#0B2A4A'] : ['#D8402B', '#7A1512'],
          glyph('people', white, 56, 22, 22, 2),
        ),
      { box: [100, 100] },
    ),
  ),
  picture(
    'live-contest-bg.png',
    [540, 300],
    () =>
      rect(0, 0, 540, 300, { rx: 18, fill: linear(['#2C3556', '#232840'], 30) }) +
      group(
        { 'clip-path': clip(rect(0, 0, 540, 300, { rx: 18 })) },
        glow(470, 40, 240, mint, 0.35),
        polygon(
          [
            [380, 0],
            [440, 0],
            [360, 300],
            [300, 300],
          ],
          { fill: mint, 'fill-opacity': 0.08 },
        ),
      ),
  ),
];
