import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import type { UserContestDto } from '@/foundation/records';
import { selectUserInfo } from '@/service/selectors';
import type { Jump } from '@/shell/navigation/routes';
import { CompletedContestItem } from '../started/CompletedContestItem';
import { CompletedPage } from '../started/CompletedPage';
import { LiveContestItem } from '../started/LiveContestItem';
import { LivePage } from '../started/LivePage';
import type { PageProps } from '../started/UserContestPagedList';

type Props = Omit<PageProps, 'renderRow'> & { isCompleted: boolean; jump: Jump };

/** The live or the completed page, with the matching row component. */
export function StartedContests({ isCompleted, jump, ...page }: Props) {
  const { id, avatarUrl } = useSelector(selectUserInfo);
  const Page = isCompleted ? CompletedPage : LivePage;
  const Item = isCompleted ? CompletedContestItem : LiveContestItem;
  const renderRow = useCallback(
    ({ item }: { item: UserContestDto }) => (
      <Item item={item} userId={id} signedInUserAvatarUrl={avatarUrl} jump={jump} />
    ),
    [Item, id, avatarUrl, jump],
  );
  return <Page {...page} renderRow={renderRow} />;
}
