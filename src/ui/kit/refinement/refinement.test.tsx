import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { selectListViewRefinement } from '@/service/selectors';
import { ListViewAddons } from '../list/ListViewAddons';
import { renderWithStore } from '../testing/renderWithStore';

const { Header, Picker, Searchbar } = ListViewAddons;
const { Filter, Sort } = Picker.RefinementType;

const filters = [
  { key: 'all', value: '全部' },
  { key: ['LAL', 'BOS'], value: '湖人 vs 凯尔特人' },
];
const sorts = [
  { key: 'time', value: '时间' },
  { key: 'amount', value: '金额' },
];
const header = (
  <Header>
    <Picker
      field="Record"
      type={Filter}
      title="状态"
      titleIcon={<Text>图标</Text>}
      labels={filters}
    />
    <Picker field="Record" type={Sort} title="排序" labels={sorts} />
  </Header>
);
const press = (role: 'button' | 'radio', name: string | RegExp) =>
  fireEvent.press(screen.getByRole(role, { name }));

test('a chosen filter replaces the title until "all" clears it', () => {
  const { store } = renderWithStore(header);
  press('button', /状态/);
  expect(screen.getByRole('radio', { name: '全部' })).toBeChecked();
  press('radio', '湖人 vs 凯尔特人');
  expect(screen.queryByRole('radio')).toBeNull();
  expect(selectListViewRefinement(store.getState()).filter.Record).toEqual(filters[1]);
  expect(screen.queryByText('图标')).toBeNull();

  press('button', /湖人/);
  press('radio', '全部');
  expect(selectListViewRefinement(store.getState()).filter.Record).toBeUndefined();
  expect(screen.getByRole('button', { name: /状态/ })).toBeOnTheScreen();
  expect(screen.getByText('图标')).toBeOnTheScreen();
});

test('choosing a sort again reverses it, and another sort starts ascending', () => {
  const { store } = renderWithStore(header);
  const sort = () => selectListViewRefinement(store.getState()).sort.Record;
  press('button', /排序/);
  press('radio', /时间/);
  expect(sort()).toEqual({ ...sorts[0], orderBy: 'ASC' });
  press('button', /时间/);
  press('radio', /时间/);
  expect(sort()).toEqual({ ...sorts[0], orderBy: 'DESC' });
  press('button', /时间/);
  press('radio', /金额/);
  expect(sort()).toEqual({ ...sorts[1], orderBy: 'ASC' });
});

test('unmounting the bar clears the refinements of all lists', () => {
  const { store, rerender } = renderWithStore(header);
  press('button', /排序/);
  press('radio', /时间/);
  rerender(<Text />);
  expect(selectListViewRefinement(store.getState())).toMatchObject({ modal: '', sort: {} });
});

test('typing updates the search, the search key keeps it, and closing the field clears it', () => {
  const { store } = renderWithStore(<Searchbar />);
  const search = () => selectListViewRefinement(store.getState()).search;
  press('button', '搜索');
  const field = screen.getByLabelText('acc-txtinput-searchbar');
  fireEvent.changeText(field, '詹姆斯');
  expect(search()).toEqual({ visible: true, text: '詹姆斯' });
  fireEvent(field, 'submitEditing');
  expect(search()).toEqual({ visible: true, text: '詹姆斯' });
  // Unfinished pinyin on an iPhone.
  fireEvent.changeText(field, 'ja\u2006mes');
  expect(search()).toEqual({ visible: true, text: 'james' });
  press('button', '取消');
  expect(search()).toEqual({ visible: false, text: '' });
});
