import { requestStatus } from '@/foundation/codes/community';
import type { FriendRequestDto } from '@/foundation/records';
import {
  getFriends,
  getFriendsRequests,
  updateFriendsRequests,
} from '@/service/endpoints/community';
import type { Jump } from '@/shell/navigation/routes';
import { changeOf } from '@/shell/screen/changes';
import { useSubmit } from '@/shell/screen/useSubmit';
import { SlideAsideRow } from '@/ui/kit/list/SlideAsideRow';
import { AddedLabel } from '../AddedLabel';
import { PillButton } from '../PillButton';
import { UserRow } from '../UserRow';

export const changedByAnswer = [changeOf(getFriendsRequests), changeOf(getFriends)];

type Props = {
  request: FriendRequestDto;
  showsHint: boolean;
  jump: Jump;
  /** Called with the response, whose `result` is the number of requests still pending. */
  onAnswered: (reply: { result?: number }) => void;
};

export function FriendRequestRow({ request, showsHint, jump, onAnswered }: Props) {
  const { send, isBusy } = useSubmit(updateFriendsRequests, {
    changes: changedByAnswer,
    onWritten: onAnswered,
  });
  const answer = (status: requestStatus) => {
    if (request.id) send({ id: request.id, requestStatus: status });
  };
  return (
    <SlideAsideRow
      actionTitle="删除"
      showsHint={showsHint}
      onAction={() => answer(requestStatus.Ignore)}
    >
      <UserRow user={request.relationUser} jump={jump}>
        {request.requestStatus?.id === requestStatus.Added ? (
          <AddedLabel />
        ) : (
          <PillButton
            title="通过请求"
            disabled={isBusy}
            onPress={() => answer(requestStatus.Added)}
          />
        )}
      </UserRow>
    </SlideAsideRow>
  );
}
