import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { getAvailableContests } from '@/service/endpoints/contests';
import { configureStore } from '@/service/store';
import { useContests } from './useContests';

const NBA = 1;

// Without the sagas nothing is sent: the answers are played here.
function open() {
  const { store } = configureStore();
  const answer = (...ids: number[]) =>
    act(
      () =>
        void store.dispatch(
          getAvailableContests.success({ asArray: ids.map(id => ({ id })) } as never),
        ),
    );
  const fail = () => act(() => void store.dispatch(getAvailableContests.failure({} as never)));
  answer(99);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = renderHook(() => useContests(NBA), { wrapper });
  const ids = () => result.current.contests.map(({ id }) => id);
  const load = (tagId: number, refreshing?: boolean) =>
    act(() => result.current.load(tagId, refreshing));
  return { answer, fail, ids, load };
}

test('rows stay through a failed refresh and the next try', () => {
  const { answer, fail, ids, load } = open();
  load(1, true);
  answer(1, 2);
  load(1, true);
  fail();
  expect(ids()).toEqual([1, 2]);
  load(1, true);
  expect(ids()).toEqual([1, 2]);
});

test('late answers for another list or tab are never shown', () => {
  const { answer, ids, load } = open();
  expect(ids()).toEqual([]);
  load(1, true);
  answer(1);
  load(2);
  expect(ids()).toEqual([]);
});
