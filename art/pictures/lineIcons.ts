/*
 * Turns two tables of names, drawings and colours into the flat list of small icon pictures that
 * `lineIcons` exports. A row's first entry becomes the file name and its second picks the drawing,
 * so several files can share one drawing in different colours, as the trophy does. Pixel sizes for
 * the first table come from a separate lookup, while the navigation bar rows share one size and
 * one colour. The drawing is handed to `picture` as a function and laid out on a grid of 24 by 24
 * units.
 */
import { type GlyphName, glyph } from '../glyphs.ts';
import { coral, gold, night, white } from '../palette.ts';
import { picture } from '../picture.ts';

const grey = '#848C9E';
const ink = night.card;

/** Plain line icons: file under `icon/`, drawing, colour, weight of the line. */
const icons: readonly [file: string, name: GlyphName, color: string, weight?: number][] = [
  ['back', 'arrowLeft', ink],
  ['back_white', 'arrowLeft', white],
  ['arrow-gray', 'arrowRight', grey, 2.6],
  ['x', 'cross', ink],
  ['x-white', 'cross', white],
  ['x-gray', 'cross', grey],
  ['help', 'help', white],
  ['how', 'help', ink],
  ['question_icon', 'help', grey],
  ['trophy', 'trophy', grey],
  ['trophy-gold', 'trophy', gold, 2.2],
  ['trophy-bold', 'trophy', ink, 2.6],
  ['coin', 'coin', grey],
  ['exchange', 'swap', grey],
  ['ticket', 'ticket', grey],
  ['ticket-dark', 'ticket', ink],
  ['ticket-gold', 'ticket', gold, 2.2],
  ['ticket-bold', 'ticket', ink, 2.6],
  ['coupon-dark', 'coupon', ink, 2.6],
  ['coupon-yellow', 'coupon', gold, 2.2],
  ['clock', 'clock', grey],
  ['clock-thin', 'clock', white, 1.6],
  ['clock-bold', 'clock', ink, 2.6],
  ['gift', 'gift', ink, 2.6],
  ['get', 'gift', gold, 2.2],
  ['lineup', 'lineup', gold, 2.2],
  ['mylineup', 'lineup', ink],
  ['points', 'trend', gold, 2.2],
  ['about_ranking', 'crown', gold, 2.2],
  ['celeb-room-icon', 'star', gold, 2.2],
  ['about_tags', 'tags', gold, 2.2],
  ['link', 'link', grey],
  ['link-heavy', 'link', white, 2.6],
  ['billrecord', 'receipt', white],
  ['all', 'grid', white],
  ['all-grey', 'grid', grey],
  ['basketball-white', 'basketball', white],
  ['basketball-grey', 'basketball', grey],
  ['basketball', 'basketball', white],
  ['soccerball', 'football', white],
  ['soccerball-yellow', 'football', gold],
  ['soccerball-grey', 'football', grey],
  ['football', 'football', white],
  ['esports', 'pad', white],
  ['esports-grey', 'pad', grey],
  ['esports-white', 'pad', white],
  ['sharelineup-icon', 'share', white, 2.2],
  ['rocket-create-post', 'rocket', white],
  ['user-profile', 'person', grey],
  ['participant', 'person', grey],
  ['editicon', 'pencil', ink],
  ['group', 'people', ink],
  ['warn', 'warn', coral, 2.2],
  ['file', 'file', grey],
  ['share-download', 'download', ink, 2.4],
  ['share-bold', 'share', ink, 2.6],
  ['share-link', 'link', ink, 2.4],
  ['share-phone', 'phone', ink, 2.4],
  ['share-ticket', 'ticket', ink, 2.4],
  ['guess_icon', 'bulb', gold, 2.2],
  ['guess_with_odds_icon', 'fire', gold, 2.2],
  ['beginner_icon', 'flag', gold, 2.2],
  ['create_contest', 'flag', gold, 2.2],
  ['create_contest_btn_icon', 'plus', white, 2.6],
  ['createcontest', 'plus', white, 2.4],
  ['confirm', 'check', white, 2.4],
  ['eye', 'eyeClosed', grey],
  ['eye-open', 'eye', grey],
  ['play', 'play', white],
  ['share-chat', 'chat', white],
  ['share-gain', 'gift', white, 2.2],
];

/** Pixel sizes of the icons that a screen renders larger than 20 points. */
const large: Record<string, number> = {
  trophy: 252,
  'user-profile': 120,
  participant: 90,
  basketball: 120,
  football: 120,
  'link-heavy': 90,
  'share-chat': 90,
};

/** Buttons of navigation bars, 20 to 22 points high. */
const bars: readonly [file: string, name: GlyphName][] = [
  ['calender', 'calendar'],
  ['community', 'people'],
  ['createpost', 'pencil'],
  ['share', 'share'],
  ['guessgame-inactive', 'bulb'],
  ['three-dots', 'dots'],
  ['forum', 'forum'],
  ['chatroom', 'chat'],
];

export const lineIcons = [
  ...icons.map(([file, name, color, weight]) => {
    // The key must equal the file entry exactly: `basketball` becomes 120 pixels, while
    // `basketball-white`, with the same drawing and colour, falls back to 60. A key in `large`
    // that matches no row has no effect and raises no type error, so rename both together.
    const size = large[file] ?? 60;
    // This one icon goes to the top folder as `user-profile.png`; the others get paths such as
    // `icon/back.png`.
    const folder = file === 'user-profile' ? '' : 'icon/';
    // The box stays at 24 units whatever the pixel size, so 60 pixels give 2.5 pixels to a unit
    // and the trophy's 252 give 10.5. Rows without a weight pass undefined, which leaves the line
    // width to `glyph`.
    return picture(
      `${folder}${file}.png`,
      [size, size],
      () => glyph(name, color, 24, 0, 0, weight),
      { box: [24, 24] },
    );
  }),
  ...bars.map(([file, name]) =>
    picture(`navbar/${file}.png`, [66, 66], () => glyph(name, white), { box: [24, 24] }),
  ),
];
