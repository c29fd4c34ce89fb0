import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getMetaData } from '@/service/endpoints/account';
import { selectIsSignedIn, selectResult } from '@/service/selectors';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import { EmptyList } from './ContestListView';

/**
 * Replaces the tabs while the tags are loading or have failed to load, or if the league has none.
 * They come with the metadata that a saga loads for the whole app, so this only repeats its request.
 */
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
