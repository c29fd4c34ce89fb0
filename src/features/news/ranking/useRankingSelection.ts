import { useEffect, useState } from 'react';
import { AnalyticsInstance } from '@/foundation/startup';
import {
  DEFAULT_SELECTION,
  getActiveSport,
  type RankingCategory,
  type Selection,
  withCategory,
} from './rankingCategories';

/** The selected board. It resets on each mount, and each change sends an analytics event. */
export function useRankingSelection() {
  const [selection, setSelection] = useState(DEFAULT_SELECTION);
  const { category, subcategory, time } = selection;

  useEffect(() => {
    const choices = [selection.category, getActiveSport(selection), selection.subcategory];
    const action = choices.map(({ label }) => label).join('-');
    AnalyticsInstance.trackEvent('ranking', action, { label: selection.time.label, value: 1 });
  }, [selection]);

  return {
    category,
    subcategory,
    time,
    sport: getActiveSport(selection),
    chooseCategory(next: RankingCategory) {
      if (next !== category) setSelection(withCategory(selection, next));
    },
    chooseSubcategory(next: Selection['subcategory']) {
      if (next !== subcategory) setSelection({ ...selection, subcategory: next });
    },
    chooseTime(next: Selection['time']) {
      if (next !== time) setSelection({ ...selection, time: next });
    },
    chooseSport(index: number) {
      setSelection({ ...selection, pressedSport: category.sportCategories[index] });
    },
  };
}

export type RankingSelection = ReturnType<typeof useRankingSelection>;
