import type { Picture } from '../picture.ts';
import { badges } from './badges.ts';
import { barIcons } from './barIcons.ts';
import { lineIcons } from './lineIcons.ts';
import { teams } from './teams.ts';

export const pictures: Picture[] = [...lineIcons, ...barIcons, ...badges, ...teams];
