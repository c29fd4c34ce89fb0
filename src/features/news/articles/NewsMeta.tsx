import { Image, StyleSheet, Text, View } from 'react-native';
import type { NewsArticleDto } from '@/foundation/records';
import { getSimplifiedName } from '@/foundation/textWidth';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { icons } from '@/ui/kit/registries/icons';
import { DateTime } from '@/ui/kit/text/DateTime';
import { fonts, radius, space, TOUCH_TARGET, touchSlop } from '@/ui/kit/theme';
import { onPhone } from '@/ui/kit/units';
import { palette } from '../palette';
import { LeagueLabel } from '../widgets/LeagueLabel';
import { findSportsOption } from './newsFilter';
import { renderNewsCategoryTag } from './renderNewsCategoryTag';

type Props = { article: NewsArticleDto; onSourcePress?: () => void };

const PILL_HEIGHT = 22;

/** A card's top row: league, category, time and source. */
export function NewsMeta({ article, onSourcePress }: Props) {
  const league = findSportsOption(article.sportsId);
  const sourceWidth = onSourcePress ? onPhone(10, 12) : onPhone(14, 16);
  const source = (
    <Text numberOfLines={1} style={[styles.text, styles.shrinking]}>
      {getSimplifiedName(article.source, sourceWidth, true) || '未知'}
    </Text>
  );
  return (
    <View style={styles.row}>
      {league ? <LeagueLabel icon={league.icon} title={league.title} /> : null}
      {renderNewsCategoryTag(article.newsCategory)}
      <Text style={[styles.text, styles.time]}>
        <DateTime time={article.sourceUpdatedTime ?? article.createdTime} />
      </Text>
      {onSourcePress ? (
        <Touchable
          role="link"
          hitSlop={touchSlop(TOUCH_TARGET, PILL_HEIGHT)}
          style={[styles.pill, styles.shrinking]}
          onPress={onSourcePress}
        >
          <Image
            source={icons.link}
            resizeMode="contain"
            tintColor={palette.tertiary}
            style={styles.link}
          />
          {source}
        </Touchable>
      ) : (
        source
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s, height: TOUCH_TARGET },
  text: { ...fonts.regular, fontSize: onPhone(10, 12), color: palette.tertiary },
  time: { flexGrow: 1, flexShrink: 0 },
  shrinking: { flexShrink: 1 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    height: PILL_HEIGHT,
    paddingHorizontal: space.s,
    borderRadius: radius.round,
    backgroundColor: palette.inset,
  },
  link: { width: 11, height: 11 },
});
