/*
 * Renders three lists that share one request name and fetch through the store, with responses from
 * the handler given to `startEngine`. The second request fails and the others return their own
 * answer id as the quantity, so each text on screen shows which list received which response.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { getAnswerUserList } from '@/service/endpoints/guessGames';
import { exListViewFetchDataAction } from '@/service/paging';
import { setAuthTokens } from '@/service/state/storage';
import { startEngine } from '@/service/testing/engine';
import { ExListView } from './ExListView';

test('lists that send the same request each get their page, also behind one that failed', async () => {
  const engine = await startEngine({
    'GET /fantasy/v0/prediction/answerUserList': ({ line }) => {
      // The id comes from the request line, since one handler serves all three lists.
      const answerId = Number(/answerId=(\d)/.exec(line)?.[1]);
      return answerId === 2 ? { status: 500 } : { body: [{ entryQuantity: answerId }] };
    },
  });
  engine.store.dispatch(setAuthTokens({ authToken: 'token' }));
  const list = (answerId: number) => (
    <ExListView<{ entryQuantity?: number }>
      key={answerId}
      requestName="getAnswerUserList"
      fetchData={(pageNo, _refreshing, answer) =>
        exListViewFetchDataAction(
          (payload: Parameters<typeof getAnswerUserList>[0]) =>
            engine.store.dispatch(getAnswerUserList(payload)),
          { predictionId: 1, answerId, pageNo },
          ({ res }) => res,
          (...page) => act(() => answer(...page)),
        )
      }
      renderItem={({ item }) => <Text>答案{item.entryQuantity}</Text>}
    />
  );
  render(<View>{[1, 2, 3].map(list)}</View>);
  // The third list is last in the queue, so its text appears only after the failed second list has
  // given up its turn.
  expect(await screen.findByText('答案3')).toBeOnTheScreen();
  expect(screen.getByText('答案1')).toBeOnTheScreen();
  // One retry button means that only the second list failed.
  expect(screen.getAllByRole('button', { name: '重试' })).toHaveLength(1);
  screen.unmount();
  await engine.close();
});
