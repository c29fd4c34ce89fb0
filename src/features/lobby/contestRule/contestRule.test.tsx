import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { SportsIdMap } from '@/foundation/constants';
import { DEFAULT_SCORING_SOCCER_ATT_MID, DEFAULT_SCORING_SOCCER_GK } from '@/foundation/scoring';
import { toggleModal } from '@/service/state/commonUI';
import { configureStore } from '@/service/store';
import { ModalContestRule } from './ModalContestRule';
import { groupScoring, pickScoring } from './scoringTables';

const { NBA, EPL, LOL, DOTA2 } = SportsIdMap;
const lastThree = ['不可抗力机制说明', '官方赛后修改数据情况说明', '公平竞赛机制'];

type Props = Parameters<typeof ModalContestRule>[0];

function open(props: Props, id: string) {
  const { store } = configureStore();
  render(
    <Provider store={store}>
      <ModalContestRule {...props} />
    </Provider>,
  );
  act(() => void store.dispatch(toggleModal(id)));
}

const headings = () => screen.queryAllByRole('heading').map(({ children }) => children[0]);

test.each<[string, Props, string[]]>([
  ['an NBA contest', { contest: {}, sportsId: NBA }, ['球员选择', '预估评分', '评分规则']],
  ['a football contest', { contest: {}, sportsId: EPL }, ['球员选择', '评分规则']],
  [
    'an e-sports contest',
    { contest: {}, sportsId: DOTA2 },
    ['选手选择', '评分规则', '数据浮动说明'],
  ],
  [
    'a head-to-head match',
    { contestType: 3, userDefinedContestType: 1, sportsId: LOL },
    ['1 VS 1', '数据浮动说明', '1V1匹配模式规则说明'],
  ],
  ['a public room', { userDefinedContestType: 2, sportsId: NBA }, ['用户自建赛事规则说明']],
  ['a private room', { userDefinedContestType: 3, sportsId: NBA }, ['用户自建赛事规则说明']],
  ['a free contest', { contestType: 4, sportsId: NBA }, []],
])('the rules of %s', (_, props, first) => {
  open({ ...props, subType: 'setLineup' }, 'lobby.contest.rule.setLineup');
  expect(headings()).toEqual([...first, ...lastThree]);
});

test('the dialog of another host stays closed', () => {
  open({ contest: {}, subType: 'setLineup' }, 'lobby.contest.rule.contestInfo');
  expect(headings()).toEqual([]);
});

test('tables are cut into rows, and a label without points keeps its cell', () => {
  const sizes = (rows: readonly (readonly string[])[]) => rows.map(cells => cells.length);
  expect(sizes(groupScoring(DEFAULT_SCORING_SOCCER_ATT_MID, 5))).toEqual([
    5, 5, 5, 5, 5, 5, 5, 5, 2, 2,
  ]);
  expect(sizes(groupScoring(DEFAULT_SCORING_SOCCER_GK, 5)).slice(-2)).toEqual([1, 1]);
  expect(pickScoring([['击杀', 3]], ['击杀', '助攻'])).toEqual([
    ['击杀', '助攻'],
    ['3', ''],
  ]);
});
