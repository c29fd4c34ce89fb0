/** The icon sets: screens reach an icon as a member of its set, for example `SvgIcons.goldCoin`. */
export { Gradients } from './gradients';
export { GuessGameIcons } from './guessGame';
export { HomeIcons } from './home';
export { SvgPlayerPositions } from './playerPositions';
export { ReactionIcons } from './reactions';
export { SvgIconBox } from './SvgIconBox';
export { SvgIcons } from './svgIcons';
export { TabBarIcons } from './tabBar';
