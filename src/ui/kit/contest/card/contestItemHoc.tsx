import { type ComponentType, memo } from 'react';
import { enhanceContestItemWithWidgets } from './cardWidgets';
import {
  type ContestItemProps,
  type ContestItemViewModel,
  enhanceCommon,
  enhanceHandlers,
  enhancePromotionTag,
  enhanceThemStyle,
} from './viewModel';

type Common = ContestItemProps & ReturnType<typeof enhanceCommon>;

/**
 * Builds the view model of a card body from a contest record. Contest lists are long and render
 * often, so a card re-renders only when its entry count or selection changes; for any other change
 * the list must give the row a new key. `onPress` and `onSelect` are memoised with it, so they must
 * not close over stale state.
 */
export function contestItemHoc(Body: ComponentType<ContestItemViewModel>) {
  const Card = memo(
    function ContestItem(common: Common) {
      const promoted = { ...common, ...enhancePromotionTag(common) };
      const themed = { ...promoted, ...enhanceThemStyle(promoted) };
      return (
        <Body
          {...themed}
          onPressRowHandler={enhanceHandlers.onPressRowHandler(themed)}
          {...enhanceContestItemWithWidgets(themed)}
        />
      );
    },
    (before, after) =>
      before.joinedTimes === after.joinedTimes && before.isSelected === after.isSelected,
  );

  return function EnhancedContest(props: ContestItemProps) {
    return <Card key={props.contest.id} {...props} {...enhanceCommon(props)} />;
  };
}
