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
 * Turns a contest as the services send it into what the body of a card draws.
 *
 * Lists of contests are long and redrawn often, so a card follows only the two things that change
 * under the user's hands: the number of entries and the tick. For anything else the list gives the
 * row another key. A card keeps its first `onPress` and `onSelect` just as long: they must read
 * the state of the moment.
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
