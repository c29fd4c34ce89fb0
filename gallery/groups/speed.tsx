/*
 * Fills a local list with a thousand fairly heavy rows, each with a picture and several texts, to
 * make scrolling speed visible. The rows have a fixed height, which lets the list compute
 * positions instead of measuring them.
 */
import { Image, Text, View } from 'react-native';
import { ExListView, ExListViewMode } from '@/ui/kit/list/ExListView';
import { colors, space, text } from '@/ui/kit/theme';
import { type Group, Sample } from '../Sample';
import { avatars, longName } from '../samples';

type Row = { id: number };
/**
 * Shared by the row style and `getItemLayout`, which must agree or the list would scroll to wrong
 * offsets. Row 7 starts at 80 * 7 = 560, so seven rows fill the sample.
 */
const HEIGHT = 80;
const thousand = Array.from({ length: 1000 }, (_, id) => ({ id }));

/**
 * Avatars repeat through the remainder, so any id finds one.
 */
const renderItem = ({ item: { id } }: { item: Row }) => (
  <View style={{ height: HEIGHT, flexDirection: 'row', alignItems: 'center', gap: space.m }}>
    <Image
      source={{ uri: avatars[id % avatars.length].avatarUrl }}
      style={{ width: 48, height: 48, borderRadius: 24, marginLeft: space.m }}
    />
    <View style={{ flex: 1 }}>
      <Text numberOfLines={1} style={[text.heading, { color: colors.dark.text }]}>
        {id} {longName}
      </Text>
      <Text style={[text.small, { color: colors.dark.quiet }]}>12/100人 · 今天 20:00</Text>
    </View>
    <Text style={[text.numberLarge, { color: colors.prize, marginRight: space.m }]}>{id * 10}</Text>
  </View>
);

export const speed: Group = {
  name: 'speed',
  samples: [
    [
      'A thousand rows',
      <Sample key="" height={560}>
        <ExListView
          mode={ExListViewMode.Local}
          pageSize={1000}
          dataSource={thousand}
          renderItem={renderItem}
          getItemLayout={(_, index) => ({ index, length: HEIGHT, offset: HEIGHT * index })}
        />
      </Sample>,
    ],
  ],
};
