import { colors } from '@/ui/kit/theme';

/** What players cost and what is left to spend. */
export const SALARY_COLOR = '#ef304f';
/** More was spent than there is. */
export const SHORT_COLOR = colors.prize;
