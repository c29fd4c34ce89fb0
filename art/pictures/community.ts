/*
 * Draws the chat, forum and World Cup pictures as entries with a path, a size and a deferred
 * drawing function. The chat-room icons share one bubble outline and one layering order, and
 * receive only the object inside and the gradient colours. No entry passes a box: the coordinates
 * run over the pixel size itself, so resizing a picture means redrawing its numbers.
 */
import { duotone } from '../duotone.ts';
import { blue, mint, night, white } from '../palette.ts';
import { picture } from '../picture.ts';
import { at, circle, clip, glow, group, linear, path, polygon, rect, stroke } from '../svg.ts';
import { basketball, football, gamepad } from '../things.ts';

/**
 * The bubble's body spans 6 to 102 across and 6 to 88 down, which puts its centre at (54, 47), the
 * point where the room's object is placed. The tail drops to (32, 103), still within the height of
 * 105.
 */
const speech =
  'M20 6H88a14 14 0 0 1 14 14V74a14 14 0 0 1-14 14H52L32 103V88H20A14 14 0 0 1 6 74V20A14 14 0 0 1 20 6z';

/** A chat room's icon: the sport's ball in a speech bubble. */
const room = (body: string, colors: readonly string[]) =>
  path(speech, { fill: linear(colors, 60) }) +
  at(54, 47, 0.62, body) +
  circle(91, 15, 9, { fill: mint, stroke: white, 'stroke-width': 3 });

/**
 * Serves as the clip shape of the section background. The gradient rectangle there has square
 * corners of its own, so the rounding comes from this shape, which also cuts off the glow at the
 * edges.
 */
const strip = rect(0, 0, 533, 158, { rx: 16 });

/**
 * In the section background both light bands shift 43 units to the left from top to bottom (360 to
 * 317, 450 to 407), which keeps them parallel. The play triangle's stroke of 8 with round joins
 * softens its corners and adds 4 units on every side.
 */
export const communityPictures = [
  picture('chat/basketball_chat.png', [108, 105], () => room(basketball(), [white, '#FFE3CC'])),
  picture('chat/soccer_chat.png', [108, 105], () => room(football(), ['#7BE3A8', '#00BA6B'])),
  picture('chat/esports_chat.png', [108, 105], () => room(gamepad(night.line), ['#8DB2FF', blue])),
  picture('chat/chat_title_bg.png', [138, 72], () =>
    path('M69 4L81 16H114a20 20 0 0 1 0 52H24a20 20 0 0 1 0-52H57z', { fill: white }),
  ),
  picture('chat/chat_section_bg.png', [533, 158], () =>
    group(
      { 'clip-path': clip(strip) },
      rect(0, 0, 533, 158, { fill: linear(['#5C90FF', blue, '#1C4FD1'], 20) }),
      glow(90, 20, 190, mint, 0.5),
      polygon(
        [
          [360, 0],
          [430, 0],
          [387, 158],
          [317, 158],
        ],
        { fill: white, 'fill-opacity': 0.1 },
      ),
      polygon(
        [
          [450, 0],
          [470, 0],
          [427, 158],
          [407, 158],
        ],
        { fill: white, 'fill-opacity': 0.1 },
      ),
    ),
  ),
  picture(
    'Community/play-video.png',
    [150, 150],
    () =>
      circle(75, 75, 70, { fill: night.deep, 'fill-opacity': 0.6 }) +
      circle(75, 75, 70, stroke(white, 6)) +
      path('M60 46L108 75L60 104z', {
        fill: white,
        stroke: white,
        'stroke-width': 8,
        'stroke-linejoin': 'round',
      }),
  ),
  picture(
    'Community/forum_bg.png',
    [294, 294],
    () =>
      rect(8, 8, 278, 278, { rx: 44, fill: linear([white, '#E9EEFB']) }) +
      path('M8 226V52A44 44 0 0 1 52 8H96z', { fill: mint, 'fill-opacity': 0.16 }),
  ),
  picture('worldCup/question.png', [120, 120], () => duotone('help', 120, white, blue)),
  picture('worldCup/my_guess_data.png', [120, 120], () => duotone('trend', 120, white, blue)),
  picture('worldCup/real_time_report.png', [120, 120], () => duotone('clock', 120, white, blue)),
  picture(
    'worldCup/guess_wrong.png',
    [120, 120],
    () =>
      circle(60, 60, 54, { fill: '#F34242' }) + path('M40 40L80 80M80 40L40 80', stroke(white, 12)),
  ),
];
