import { useCallback } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { getSimplifiedNick } from '@/foundation/helpers';
import type { AnswerUserDto } from '@/foundation/records';
import { getAnswerUserList } from '@/service/endpoints/guessGames';
import type { Jump } from '@/shell/navigation/routes';
import { usePagedRequest } from '@/shell/screen/usePagedRequest';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { NoData, NoDataTheme } from '@/ui/kit/feedback/NoData';
import { ExListView } from '@/ui/kit/list/ExListView';
import { RoundPicture } from '@/ui/kit/pictures/RoundPicture';
import { colors, space, text, touchSlop } from '@/ui/kit/theme';
import { renderJoinedTimes } from '../prizes';

type Props = { predictionId: number; answerId: number; jump: Jump };

const AVATAR = 36;

// Keyed by user, so that paging drops the duplicate when new entries push a user to the next page.
const keyOf = ({ user }: AnswerUserDto, index: number) => String(user?.id ?? `row-${index}`);

/** The users who chose one answer, with their entries. */
export function AnswerUsers({ predictionId, answerId, jump }: Props) {
  const pages = usePagedRequest(
    getAnswerUserList,
    {
      predictionId,
      answerId,
      pageSize: 12,
      fields: 'entry_quantity',
      expand: 'user_answer,user',
      refreshing: true,
    },
    users => users,
  );
  const renderItem = useCallback(
    ({ item: { user, entryQuantity } }: { item: AnswerUserDto }) => (
      <View style={styles.row}>
        <Touchable
          aria-label={`${user?.nick ?? ''}的资料`}
          hitSlop={touchSlop(AVATAR)}
          onPress={() => user?.id && jump('Setting.UserProfile', { userId: user.id })}
        >
          <RoundPicture url={user?.avatarUrl} diameter={AVATAR} style={styles.avatar} />
        </Touchable>
        <Text numberOfLines={1} style={styles.nick}>
          {getSimplifiedNick(user?.nick)}
        </Text>
        {renderJoinedTimes({ entryTimes: entryQuantity })}
      </View>
    ),
    [jump],
  );
  return (
    <ExListView
      {...pages}
      ground="light"
      refreshable={false}
      keyExtractor={keyOf}
      renderItem={renderItem}
      noDataView={<NoData theme={NoDataTheme.Light} text="没有数据" />}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    height: 57 + StyleSheet.hairlineWidth,
    marginHorizontal: space.l,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.light.line,
  },
  avatar: { backgroundColor: colors.light.ground },
  nick: { ...text.body, flex: 1, color: colors.light.text },
});
