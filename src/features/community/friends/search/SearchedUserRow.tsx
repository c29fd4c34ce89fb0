import { StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';
import { sourceType } from '@/foundation/codes/community';
import type { UserSummaryDto } from '@/foundation/records';
import { getSimplifiedNick } from '@/foundation/textWidth';
import { selectUserId } from '@/service/selectors';
import type { Jump } from '@/shell/navigation/routes';
import { colors } from '@/ui/kit/theme';
import { AddedLabel } from '../AddedLabel';
import { AddFriendButton } from '../AddFriendButton';
import { UserRow } from '../UserRow';
import { splitAtMatch } from './splitAtMatch';

type Props = {
  user: UserSummaryDto;
  keyword: string;
  /** Undefined while the friends aren't known. */
  isFriend?: boolean;
  jump: Jump;
};

export function SearchedUserRow({ user, keyword, isFriend, jump }: Props) {
  const isMe = useSelector(selectUserId) === user.id;
  const [before, match, after] = splitAtMatch(getSimplifiedNick(user.nick), keyword);
  const name = (
    <>
      {before}
      <Text style={styles.match}>{match}</Text>
      {after}
    </>
  );
  const renderAction = () => {
    if (isFriend) return <AddedLabel />;
    if (isMe || !user.id || isFriend === undefined) return null;
    return <AddFriendButton userId={user.id} source={sourceType.Zembrix} />;
  };
  return (
    <UserRow user={user} name={name} jump={jump}>
      {renderAction()}
    </UserRow>
  );
}

const styles = StyleSheet.create({ match: { color: colors.action } });
