import { StyleSheet } from 'react-native';
import type { Jump } from '@/shell/navigation/routes';
import { MemberList } from '@/ui/kit/contest/lists/MemberList';
import { NoMembers } from '@/ui/kit/contest/lists/NoMembers';
import { colors, space } from '@/ui/kit/theme';
import type { ContestInfoContext } from './context';

type Props = { context: ContestInfoContext; userId?: number; jump: Jump };

const ROW_HEIGHT = 50;

export function Participants({ context, userId, jump }: Props) {
  const { opponentsList: list } = context;
  if (!list?.length) {
    return <NoMembers style={styles.empty} />;
  }
  return (
    <MemberList
      // `MemberList` never re-renders, so the key remounts it when the count changes.
      key={list.length}
      type={MemberList.Type.Member}
      list={list}
      rowHeight={ROW_HEIGHT}
      customizeType={context.customizeType}
      customizeContestCreator={context.createdBy}
      celebrityUser={context.celebrityUser}
      userId={userId}
      jump={jump}
      contestStatus={context.status}
      contentContainerStyle={styles.members}
    />
  );
}

const styles = StyleSheet.create({
  members: { paddingVertical: space.s },
  empty: { backgroundColor: colors.light.card },
});
