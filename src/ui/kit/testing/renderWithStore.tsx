import { act, render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore, type UnknownAction } from 'redux';
import { createRootReducer } from '@/service/rootReducer';

/** Renders a widget with the real reducers. No saga runs, so no request is sent. */
export function renderWithStore(element: ReactElement, ...before: UnknownAction[]) {
  const sent: UnknownAction[] = [];
  const reduce = createRootReducer();
  const store = createStore((state: Parameters<typeof reduce>[0], action: UnknownAction) => {
    sent.push(action);
    return reduce(state, action);
  });
  for (const action of before) store.dispatch(action);
  sent.length = 0;
  const rendered = render(<Provider store={store}>{element}</Provider>);
  return {
    ...rendered,
    store,
    sent,
    dispatch: (action: UnknownAction) => act(() => void store.dispatch(action)),
    rerender: (next: ReactElement) => rendered.rerender(<Provider store={store}>{next}</Provider>),
  };
}
