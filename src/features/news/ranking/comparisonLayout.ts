import { StyleSheet } from 'react-native';
import type { ChallengeStatisticDto } from '@/foundation/records';
import { space } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';

/** One term of the power score, which is a weighted average of counts. */
export type Term = { label: string; field: keyof ChallengeStatisticDto; weight: number };

// The comparison's three columns share their heights, so that their rows line up.

export const AVATAR_SIZE = ws(80);
export const TERM_HEIGHT = 46 + ws(55);

export const column = StyleSheet.create({
  column: { flex: 3, alignItems: 'center', paddingTop: space.xxl, paddingBottom: space.xl },
  head: { height: AVATAR_SIZE + 84, alignItems: 'center' },
});
