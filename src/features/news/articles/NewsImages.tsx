import { Image, StyleSheet, View } from 'react-native';
import type { NewsArticleDto } from '@/foundation/records';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { pictureSource } from '@/ui/kit/pictures/pictureSource';
import { radius } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { palette } from '../palette';
import { getImageUrls, toImageRows } from './article';

type Props = { article: NewsArticleDto; onPress?: () => void };

const GAP = 3;

export function NewsImages({ article, onPress }: Props) {
  const rows = toImageRows(getImageUrls(article, 'small')).map((urls, row) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the rows never change places
    <View key={row} style={[styles.row, { height: ws(urls.length < 3 ? 300 : 200) }]}>
      {urls.map((uri, column) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the cover may repeat an image
        <Image key={column} source={pictureSource(uri)} resizeMode="cover" style={styles.image} />
      ))}
    </View>
  ));
  if (!rows.length) return null;
  if (!onPress) return <View style={styles.grid}>{rows}</View>;
  return (
    <Touchable role="link" aria-label="查看原文" style={styles.grid} onPress={onPress}>
      {rows}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  grid: { gap: GAP, borderRadius: radius.s, overflow: 'hidden' },
  row: { flexDirection: 'row', gap: GAP },
  image: { flex: 1, backgroundColor: palette.inset },
});
