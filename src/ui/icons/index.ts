/** The icon sets: screens reach an icon as a member of its set, for example `SvgIcons.goldCoin`. */
export { SvgIconBox } from './SvgIconBox';
export { SvgIcons } from './svgIcons';
