import type { ImageSourcePropType } from 'react-native';
import { SportsIdMap } from '@/foundation/codes/sports';
import { isSoccer } from '@/foundation/contestRules';
import { colors } from '@/ui/kit/theme';

/** The colours of the score box above the lineup, and the image behind it. */
export type ShareTheme = {
  picture?: ImageSourcePropType;
  /** The image's height in design units (see `ws`). */
  height: number;
  box: string;
  ring: string;
  pill: string;
  score: string;
};

const football: ShareTheme = {
  picture: require('@/assets/soccer-bg.jpg'),
  height: 375,
  box: '#00376a',
  ring: colors.sports.basketball,
  pill: colors.dark.card,
  score: colors.light.text,
};

const themes: { [sportsId: number]: ShareTheme | undefined } = {
  [SportsIdMap.NBA]: {
    picture: require('@/assets/sharelineup-bg.jpg'),
    height: 375,
    box: '#6e1718',
    ring: '#971f21',
    pill: colors.dark.card,
    score: colors.light.text,
  },
  [SportsIdMap.CBA]: {
    picture: require('@/assets/cba-share-bg.jpg'),
    height: 375,
    box: '#e69e00',
    ring: '#fbbb08',
    pill: '#974503',
    score: '#974503',
  },
  [SportsIdMap.LOL]: {
    picture: require('@/assets/lol-share-bg.jpg'),
    height: 206,
    box: '#235abf',
    ring: '#22acd6',
    pill: '#1849a2',
    score: '#1849a2',
  },
  [SportsIdMap.DOTA2]: {
    picture: require('@/assets/dota2-share-bg.jpg'),
    height: 212,
    box: '#1b1b1b',
    ring: '#8a8069',
    pill: '#0d0d0d',
    score: '#0d0d0d',
  },
  [SportsIdMap.KOG]: {
    picture: require('@/assets/kog-share-bg.jpg'),
    height: 219,
    box: '#160f5c',
    ring: '#bea16e',
    pill: '#1b2179',
    score: '#1b2179',
  },
};

const plain: ShareTheme = {
  ...football,
  picture: undefined,
  box: colors.dark.line,
  ring: colors.light.quiet,
};

export const getShareTheme = (sportsId?: number): ShareTheme =>
  isSoccer(sportsId) ? football : (themes[sportsId ?? 0] ?? plain);
