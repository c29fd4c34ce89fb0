import { memo } from 'react';
import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { IsSmallPhone } from '@/foundation/constants';
import type { ForumPostDto } from '@/foundation/records';
import { getSimplifiedName } from '@/foundation/textWidth';
import type { Jump } from '@/shell/navigation/routes';
import { commentIcon } from '@/ui/icons/bubbles';
import { pinToTopBkg } from '@/ui/icons/posts';
import { SvgIconBox } from '@/ui/icons/SvgIconBox';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { pictureSource } from '@/ui/kit/pictures/pictureSource';
import { DateTime } from '@/ui/kit/text/DateTime';
import { colors, fonts, radius, space } from '@/ui/kit/theme';
import { Author } from '../Author';

const CARD_HEIGHT = IsSmallPhone ? 100 : 112;
const GAP = 10;
/** The height of a digest row, margins included. */
export const POST_ITEM_HEIGHT = CARD_HEIGHT + GAP;
/** The extra height of a pinned row. Digest rows don't get it. */
export const PIN_TO_TOP_HEIGHT = 15;

const PINNED = 1;
/** A line's length in half-width characters; a Chinese character counts as two. */
const LINE_WIDTH = 32;

export const IsPinnedToTop = (post: ForumPostDto) => post.statuses?.includes(PINNED) ?? false;

type Props = {
  post: ForumPostDto;
  jump: Jump;
  /** Renders the editors' choice layout: a thumbnail in place of the excerpt and the time. */
  isDigestPost?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A post in a list. A press opens it. */
export const ForumPostItem = memo(function ForumPostItem(props: Props) {
  const { post, jump, isDigestPost } = props;
  const isPinned = IsPinnedToTop(post);
  const thumbnail = isDigestPost ? post.thumbnailUrls?.[0] : undefined;
  return (
    <Touchable
      style={[styles.card, isPinned && !isDigestPost && styles.tall, props.style]}
      onPress={() => jump('Community.Post', { post })}
    >
      {thumbnail ? <Image source={pictureSource(thumbnail)} style={styles.thumbnail} /> : null}
      <View style={[styles.texts, isPinned && styles.belowRibbon]}>
        {isPinned ? (
          <SvgIconBox svgFn={pinToTopBkg} style={styles.ribbon}>
            <Text style={styles.ribbonText}>顶</Text>
          </SvgIconBox>
        ) : null}
        <Text numberOfLines={isDigestPost && !isPinned ? 2 : 1} style={styles.title}>
          {getSimplifiedName(post.title, LINE_WIDTH)}
        </Text>
        {isDigestPost ? null : (
          <Text numberOfLines={1} style={styles.snippet}>
            {getSimplifiedName(post.snippet, LINE_WIDTH)}
          </Text>
        )}
        <View style={styles.info}>
          <Author user={post.createdByUser} size={18} nickStyle={styles.infoText} />
          {isDigestPost ? null : (
            <Text style={styles.infoText}>
              <DateTime time={post.editedTime} relativeToday />
            </Text>
          )}
          <View style={styles.comments}>
            {commentIcon(12, 12)}
            <Text style={styles.infoText}>{post.commentCount ?? 0}</Text>
          </View>
        </View>
      </View>
    </Touchable>
  );
});

const { card, line, quiet, text } = colors.light;
const RIBBON_HEIGHT = 2 * PIN_TO_TOP_HEIGHT;
const THUMBNAIL = CARD_HEIGHT - 2 * GAP;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    height: CARD_HEIGHT,
    marginHorizontal: GAP,
    marginVertical: GAP / 2,
    paddingHorizontal: 15,
    borderRadius: radius.l,
    backgroundColor: card,
  },
  tall: { height: CARD_HEIGHT + PIN_TO_TOP_HEIGHT },
  thumbnail: {
    width: THUMBNAIL,
    height: THUMBNAIL,
    marginRight: GAP,
    marginVertical: GAP,
    borderRadius: radius.m,
    backgroundColor: line,
  },
  texts: { flex: 1, justifyContent: 'space-between', paddingVertical: IsSmallPhone ? 10 : 14 },
  belowRibbon: { paddingTop: RIBBON_HEIGHT + space.xs },
  ribbon: { position: 'absolute', top: 0, left: 0, width: 29, height: RIBBON_HEIGHT },
  ribbonText: {
    ...fonts.semibold,
    fontSize: 14,
    lineHeight: 27,
    textAlign: 'center',
    color: colors.onAction,
  },
  title: { ...fonts.semibold, fontSize: 15, lineHeight: 22, color: text },
  snippet: { ...fonts.regular, fontSize: 13, lineHeight: 19, color: quiet },
  info: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  infoText: { ...fonts.regular, fontSize: IsSmallPhone ? 10 : 12, color: quiet },
  comments: { flexDirection: 'row', alignItems: 'center', gap: space.xs, marginLeft: 'auto' },
});
