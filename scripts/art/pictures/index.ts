import type { Picture } from '../picture.ts';
import { teams } from './teams.ts';

export const pictures: Picture[] = [...teams];
