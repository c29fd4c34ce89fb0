/*
 * Shows list refinement controls in a gallery: pickers in a header, a search bar, a list with a
 * footer and a filter panel. The choices are plain data built once when the module loads, and the
 * samples share the header as one element. A sample that has to start in a certain state hands the
 * results of state calls to its wrapper through `actions`, while the controls themselves get no
 * chosen value as a prop.
 */
import { Text, View } from 'react-native';
import { updateListViewRefinement } from '@/service/state/listViewRefinement';
import { ListViewAddons } from '@/ui/kit/list/ListViewAddons';
import { ListViewWithAddons } from '@/ui/kit/list/ListViewWithAddons';
import { Icon } from '@/ui/kit/pictures/Icon';
import { NavBarFilter } from '@/ui/kit/refinement/NavBarFilter';
import { colors, text } from '@/ui/kit/theme';
import { type Group, Sample } from '../Sample';
import { longName } from '../samples';

const { Header, Picker, Searchbar, Footer } = ListViewAddons;
const { Filter, Sort } = Picker.RefinementType;
/**
 * The keys mix a string with numbers, so code that compares them must not assume one type. The
 * last entry carries the long name to show how a picker copes with a wide label.
 */
const orders = [
  { key: 'all', value: '全部' },
  { key: 1, value: '兑换成功' },
  { key: 2, value: longName },
];
/**
 * `Record` here has to match the `field` of the pickers below, or the choice would belong to a
 * field that no picker shows. The filter is the whole entry `orders[2]`, key and label together.
 */
const chosen = updateListViewRefinement({
  filter: { Record: orders[2] },
  sort: { Record: { key: 'time', value: '时间', orderBy: 'DESC' } },
});
const bar = { backgroundColor: colors.light.card };
/**
 * Ids are the array positions 0 to 2, and the long name sits between two short ones.
 */
const names = ['勒布朗·詹姆斯', longName, '斯蒂芬·库里'].map((name, id) => ({ id, name }));

/**
 * One element serves two samples. That works because a React element is only a description, and
 * each place that mounts it gets its own component instances.
 */
const pickers = (
  <Header style={bar}>
    <Picker
      field="Record"
      type={Filter}
      title="订单状态"
      titleIcon={<Icon name="circle" size={10} color={colors.accent} />}
      labels={orders}
    />
    <Picker field="Record" type={Sort} title="排序" labels={[{ key: 'time', value: '时间' }]} />
  </Header>
);

export const lists: Group = {
  name: 'lists',
  samples: [
    ['ListViewAddons.Header with two pickers', <Sample key="">{pickers}</Sample>],
    [
      'The same with choices made',
      <Sample key="" actions={[chosen]}>
        {pickers}
      </Sample>,
    ],
    [
      'A picker in a slot that is only as wide as its content',
      <Sample key="" ground="light">
        <View style={{ flexDirection: 'row', justifyContent: 'flex-end' }}>
          <View>
            <Header>
              <Picker field="Record" type={Filter} title="全部订单 ▾" labels={orders} />
            </Header>
          </View>
        </View>
      </Sample>,
    ],
    [
      'Searchbar, closed and open',
      <Sample key="" height={44}>
        <Searchbar collapsedStyle={{ padding: 12, alignSelf: 'flex-end' }} />
      </Sample>,
    ],
    [
      'Searchbar, open',
      <Sample
        key=""
        height={44}
        actions={[updateListViewRefinement({ search: { visible: true } })]}
      >
        <Searchbar />
      </Sample>,
    ],
    [
      'ListViewWithAddons with its footer',
      <Sample key="" height={170}>
        <ListViewWithAddons
          dataSource={names}
          renderRow={({ name }) => (
            <Text numberOfLines={1} style={[text.body, { color: 'white', padding: 10 }]}>
              {name}
            </Text>
          )}
          renderFooter={() => <Footer enabled />}
        />
      </Sample>,
    ],
    [
      'NavBarFilter',
      <Sample key="" height={260}>
        <NavBarFilter
          options={['全部', 'NBA', 'CBA', '英超', '欧冠', longName, '', '王者荣耀']}
          columnCount={3}
          activeIndex={1}
          outsideFilterStyle={{ backgroundColor: colors.veil }}
          onOutsideFilterPress={() => {}}
        />
      </Sample>,
    ],
  ],
};
