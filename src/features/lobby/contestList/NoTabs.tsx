import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getMetaData } from '@/service/endpoints/account';
import { selectIsSignedIn, selectResult } from '@/service/selectors';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import { EmptyList } from './ContestListView';

/** In place of the tabs: the league has none, or nobody knows yet. */
export function NoTabs() {
  const dispatch = useDispatch();
  const { status } = useSelector(selectResult('getMetaData'));
  const hasAuthToken = useSelector(selectIsSignedIn);
  const load = useCallback(() => dispatch(getMetaData({ hasAuthToken })), [dispatch, hasAuthToken]);
  return (
    <Loadable
      ground="light"
      status={status}
      hasData={false}
      onRetry={load}
      empty={<EmptyList page={0} />}
    />
  );
}
