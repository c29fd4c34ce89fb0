import { type ComponentType, memo } from 'react';
import { FlatList, type StyleProp, type ViewStyle } from 'react-native';
import type { ContestParticipantDto } from '@/foundation/records';
import { renderScrollPage } from '../../insets/renderScrollPage';
import { MemberRow, type MemberRowProps } from './MemberRow';
import { MemberListTypes, renderProps } from './memberBadge';

export { COLUMN_STYLE } from './MemberRow';
export { FIRST_COLUMN_WIDTH, MemberListType, MemberListTypes, renderProps } from './memberBadge';

type Props = MemberRowProps & {
  list: readonly ContestParticipantDto[];
  contentContainerStyle?: StyleProp<ViewStyle>;
  renderHeader?: ComponentType;
};

const keyOf = (row: ContestParticipantDto, index: number) =>
  [index, row.user?.id, row.awardedPoint, row.ranking, row.fantasyPoint, row.estimatedPoint].join(
    '_',
  );

/**
 * The participants or the ranking of a contest. Rankings are long and their screens render often,
 * so the list never re-renders: give it a new key to show new rows.
 */
const List = memo(
  function MemberList({ list, contentContainerStyle, renderHeader, ...shared }: Props) {
    const { renderIcon, getItemLayout } = renderProps(shared);
    return (
      <FlatList
        renderScrollComponent={renderScrollPage}
        data={list}
        keyExtractor={keyOf}
        getItemLayout={getItemLayout}
        initialNumToRender={20}
        maxToRenderPerBatch={5}
        windowSize={5}
        removeClippedSubviews
        contentContainerStyle={contentContainerStyle}
        ListHeaderComponent={renderHeader}
        renderItem={({ item, index }) => (
          <MemberRow {...shared} renderIcon={renderIcon} row={item} position={index + 1} />
        )}
      />
    );
  },
  () => true,
);

export const MemberList = Object.assign(List, { Type: MemberListTypes });
