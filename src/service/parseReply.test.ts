import { parseReply } from './parseReply';

test.each([
  ['a null field is absent', { errors: null, id: 0, name: 'null' }, { id: 0, name: 'null' }],
  ['at any depth', [{ game: { data: [{ score: null }] } }], [{ game: { data: [{}] } }]],
  ['list items keep their positions', { points: [5, null, 8] }, { points: [5, null, 8] }],
  ['a scoring table can be switched off', { scoring: { kog: null } }, { scoring: { kog: null } }],
  ['no scoring at all is absent', { scoring: null }, {}],
  ['a question can have no winner', { resultAnswerId: null }, { resultAnswerId: null }],
])('%s', (_, sent, parsed) => {
  expect(parseReply(JSON.stringify(sent))).toStrictEqual(parsed);
});
