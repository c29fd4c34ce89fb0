import { colors } from '@/ui/kit/theme';

/** The colour of salaries and of the remaining budget. */
export const SALARY_COLOR = '#ef304f';
/** The colour of a negative budget. */
export const SHORT_COLOR = colors.prize;
