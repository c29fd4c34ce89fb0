import type { NewsArticleDto } from '@/foundation/records';
import * as api from '../apiClientIndex';
import { requests } from '../httpAction';
import { buildRequest } from '../httpCore';
import type { CombiSession } from '../state/guessGame';
import { startEngine } from '../testing/engine';

beforeAll(async () => (await startEngine({})).close());

function build({ type, payload }: { type: string; payload: object }) {
  return buildRequest(...requests[type].fetchArgs(payload as never));
}

test('every request is exported under its own name', () => {
  const exported = Object.entries(api).filter(([, value]) => 'success' in Object(value));
  for (const [name, request] of exported) expect(String(request)).toBe(name);
  expect(exported.map(([name]) => name).sort()).toEqual(Object.keys(requests).sort());
});

test('no payload field can add a path, a key or a fragment to a URL', () => {
  const trusted: Record<string | symbol, unknown> = {
    expand: 'user',
    loadMoreToken: 'next',
    dateTime: '2026-03-05',
    model: {},
  };
  const payload = new Proxy(
    {},
    { get: (_, field) => trusted[field] ?? '1/../evil?a=1&evil=1#evil' },
  );
  // This request takes its URL from the operator's schedule file and sends no token.
  const types = Object.keys(requests).filter(type => type !== api.getFantasyLeaderboard.type);
  const urls = types.map(type => build({ type, payload }).fetchUrl);
  expect(urls.filter(url => /[/&#]evil/.test(url))).toEqual([]);
});

test('the payload types take what the screens send', () => {
  const session: CombiSession = {
    questions: [{ questionId: 1, answers: [] }],
    selectedAnswers: [2],
  };
  const article: NewsArticleDto = { id: 7 };
  const sent = [
    api.replyComment({ uniqueId: article.id ?? 0, content: [{ text: '好' }] }),
    api.updateUserInfo({ data: { avatar: 'AAAA', nick: '' } }),
    api.getForumPosts({ includingAllTagIds: 4, orderBy: 1 }),
    api.getHistoryOrders({ sources: 1 }),
    api.getCustomContests({ customizeType: 3 }),
    api.createUserGuessGameCombi({ predictionId: 5, entryQuantity: 1, model: session }),
  ].map(build);
  expect(
    sent.map(({ fetchOptions, fetchUrl }) => fetchOptions.body ?? fetchUrl.split('?')[1]),
  ).toEqual([
    '{"content":[{"text":"好"}]}',
    '{"avatar":"AAAA","nick":""}',
    'includingAllTagIds=4&orderBy=1',
    'sources=1',
    'customizeType=3',
    expect.stringContaining('{"questionId":1,"userAnswerDtos":[{"answerId":2}]}'),
  ]);
  // @ts-expect-error The server rejects a plain string.
  api.replyComment({ uniqueId: 7, content: '好' });
});
