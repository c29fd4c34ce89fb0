/*
 * Puts a paged list into each of its loading states by varying only how the page request is
 * answered: not at all, with nothing, or with rows.
 */
import { Text } from 'react-native';
import { type AnswerPage, ExListView } from '@/ui/kit/list/ExListView';
import { colors, text } from '@/ui/kit/theme';
import { type Group, Sample } from '../Sample';
import { longName } from '../samples';

type Row = { id: number };

const rows = [1, 2, 3].map(id => ({ id }));
const renderItem = ({ item }: { item: Row }) => (
  <Text numberOfLines={1} style={[text.body, { color: colors.dark.text, padding: 10 }]}>
    {item.id} {longName}
  </Text>
);
/**
 * `answerPage` decides the state. Leaving `answer` uncalled keeps a page loading, calling it
 * without rows stands for a failure, and an empty array is a successful answer without entries.
 */
const list = (answerPage: (pageNo: number, answer: AnswerPage<Row>) => void) => (
  <Sample height={230}>
    <ExListView
      pageSize={3}
      renderItem={renderItem}
      fetchData={(pageNo, _refreshing, answer) => answerPage(pageNo, answer)}
    />
  </Sample>
);

export const pagedLists: Group = {
  name: 'pagedLists',
  samples: [
    ['ExListView, loading', list(() => {})],
    ['Failed', list((_, answer) => answer())],
    ['Empty', list((_, answer) => answer([]))],
    ['All loaded', list((_, answer) => answer(rows, { allLoaded: true }))],
    ['Loading more', list((pageNo, answer) => pageNo === 1 && answer(rows))],
    ['The next page failed', list((pageNo, answer) => answer(pageNo === 1 ? rows : undefined))],
  ],
};
