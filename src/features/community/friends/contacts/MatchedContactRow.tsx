import { relationStatus, sourceType } from '@/foundation/codes/community';
import type { FriendRelationDto } from '@/foundation/records';
import type { Jump } from '@/shell/navigation/routes';
import { AddedLabel } from '../AddedLabel';
import { AddFriendButton } from '../AddFriendButton';
import { UserRow } from '../UserRow';

type Props = { name: string; relation: FriendRelationDto; jump: Jump };

/** A contact who uses the app. `name` is the one in the address book. */
export const MatchedContactRow = ({ name, relation, jump }: Props) => (
  <UserRow user={relation.relationUser} note={name} jump={jump}>
    {relation.relationStatus?.id === relationStatus.Added ? (
      <AddedLabel />
    ) : (
      <AddFriendButton userId={relation.relationUser?.id ?? 0} source={sourceType.Contacts} />
    )}
  </UserRow>
);
