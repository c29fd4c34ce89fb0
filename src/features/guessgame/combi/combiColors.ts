import { colors } from '@/ui/kit/theme';

/** The colours that only the combination screens use. */
export const combiColors = {
  violet: colors.hues.violet,
  /** Lines and secondary text on violet. */
  onViolet: '#C9CAFF',
  /** The correct answer, when the user chose another. */
  missed: '#FD9442',
  unanswered: colors.grounds.cardList,
  unansweredIcon: '#C6C7D2',
  placeholder: '#E3E6EC',
} as const;

export const SUMMARY_BG_COLOR = 'rgb(249, 250, 252)';
