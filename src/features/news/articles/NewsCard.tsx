import { memo, useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import type { NewsArticleDto } from '@/foundation/records';
import { getSimplifiedName } from '@/foundation/textWidth';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, space, TOUCH_TARGET } from '@/ui/kit/theme';
import { onPhone } from '@/ui/kit/units';
import { palette } from '../palette';
import { FoldToggle } from '../widgets/FoldToggle';
import { isLatinText, showsPhoto } from './article';
import { NewsBody } from './NewsBody';
import { NewsImages } from './NewsImages';
import { NewsMeta } from './NewsMeta';
import { NewsPhoto } from './NewsPhoto';

type Props = {
  article: NewsArticleDto;
  onPlayerPress: (sportsId: number, uniqueId: string) => void;
  onSourceUrlPress: (page: { source: string; title: string }) => void;
  /** Each of these two buttons is rendered only if its handler is given. */
  onSharePress?: (article: NewsArticleDto) => void;
  onAdminMenuPress?: (uniqueId: string) => void;
};

export const NewsCard = memo(function NewsCard({ article, ...props }: Props) {
  const { onSharePress, onAdminMenuPress } = props;
  const { title, sourceLink, uniqueId } = article;
  const [isOpen, setIsOpen] = useState(false);
  const [showExpand, setShowExpand] = useState(true);
  const hasPhoto = showsPhoto(article);

  const openSource = sourceLink
    ? () =>
        props.onSourceUrlPress({ source: sourceLink, title: getSimplifiedName(title ?? '', 24) })
    : undefined;
  const heading = title ? (
    <Text
      role={openSource ? 'link' : 'heading'}
      style={[styles.title, hasPhoto && styles.fill, !isLatinText(title) && styles.spaced]}
      onPress={openSource}
    >
      {title}
    </Text>
  ) : null;

  return (
    <View role="article" style={styles.card}>
      <NewsMeta article={article} onSourcePress={openSource} />
      <View style={styles.content}>
        {hasPhoto ? (
          <View style={styles.photoRow}>
            <NewsPhoto article={article} onPlayerPress={props.onPlayerPress} />
            {heading}
          </View>
        ) : null}
        <NewsImages article={article} onPress={openSource} />
        {hasPhoto ? null : heading}
        <NewsBody
          content={article.content}
          isFolded={showExpand && !isOpen}
          onMeasure={setShowExpand}
        />
      </View>
      <View style={styles.actions}>
        {onSharePress && renderAction('分享', icons['share-link'], 16, () => onSharePress(article))}
        {onAdminMenuPress && uniqueId
          ? renderAction('管理', icons.navbar.threeDots, 20, () => onAdminMenuPress(uniqueId))
          : null}
        <View style={styles.fill} />
        {showExpand ? (
          <FoldToggle subject="全文" isOpen={isOpen} onChange={setIsOpen} style={styles.action} />
        ) : null}
      </View>
    </View>
  );
});

const renderAction = (
  label: string,
  icon: ImageSourcePropType,
  side: number,
  onPress: () => void,
) => (
  <Touchable aria-label={label} style={styles.action} onPress={onPress}>
    <Image
      source={icon}
      resizeMode="contain"
      tintColor={colors.dark.text}
      style={{ width: side, height: side }}
    />
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 10,
    marginBottom: 10,
    paddingHorizontal: onPhone(space.l, 20),
    borderRadius: 5,
    backgroundColor: palette.card,
  },
  content: {
    gap: space.s,
    paddingBottom: space.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.dark.line,
  },
  photoRow: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  title: {
    ...fonts.semibold,
    fontSize: onPhone(14, 16),
    lineHeight: onPhone(19, 22),
    color: colors.dark.text,
  },
  spaced: { letterSpacing: 0.7 },
  fill: { flex: 1 },
  // The outer icons line up with the text, though their touch areas are wider.
  actions: { flexDirection: 'row', height: TOUCH_TARGET, marginHorizontal: -space.m },
  action: { width: TOUCH_TARGET, alignItems: 'center', justifyContent: 'center' },
});
