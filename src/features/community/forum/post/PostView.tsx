import { memo } from 'react';
import { type LayoutChangeEvent, StyleSheet, Text, View } from 'react-native';
import type { CodeDto, ForumPostBody, TimeText, UserSummaryDto } from '@/foundation/records';
import type { LightBoxPicture } from '@/shell/modals/useLightBox';
import { clickableCommentIcon } from '@/ui/icons/bubbles';
import { DateTime } from '@/ui/kit/text/DateTime';
import { colors, fonts, radius, space, text } from '@/ui/kit/theme';
import { TagChip } from '../TagChip';
import { AuthorLink } from './AuthorLink';
import { Content } from './Content';

export type PostInfo = {
  author?: UserSummaryDto;
  title?: string;
  editedTime?: TimeText;
  tags?: CodeDto[];
  commentNum: number;
};

type Props = {
  post?: ForumPostBody;
  extra: PostInfo;
  onViewLayout?: (event: LayoutChangeEvent) => void;
  onImagePress?: (picture: LightBoxPicture) => void;
  onUserAvatarPress?: (userId?: number) => void;
};

/** The height of the comments' heading, which is the last part of the view. */
export const COMMENT_HEADER_HEIGHT = 56;

/** A post from its title down to the heading of its comments. */
export const PostView = memo(function PostView({ post, extra, ...on }: Props) {
  return (
    <View style={styles.post} onLayout={on.onViewLayout}>
      <Text role="heading" style={styles.title}>
        {extra.title}
      </Text>
      <View style={styles.byline}>
        <AuthorLink user={extra.author} onPress={on.onUserAvatarPress} />
        <Text style={styles.quiet}>
          <DateTime time={extra.editedTime} relativeToday />
        </Text>
      </View>
      <Content body={post?.content} imageAlign="stretch" onImagePress={on.onImagePress} />
      <View style={styles.tags}>
        {extra.tags?.map(({ id, name }) => (name ? <TagChip key={id} name={name} /> : null))}
      </View>
      <View style={styles.commentHeader}>
        <View style={styles.bar} />
        {clickableCommentIcon(14, 14)}
        <Text style={styles.quiet}>
          全部<Text style={styles.count}>{extra.commentNum}</Text>条评论
        </Text>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  post: { marginHorizontal: 20 },
  title: {
    ...fonts.semibold,
    marginTop: 10,
    fontSize: 20,
    lineHeight: 29,
    color: colors.light.text,
  },
  byline: { flexDirection: 'row', alignItems: 'center', gap: space.m, marginVertical: space.xs },
  quiet: { ...text.small, color: colors.light.quiet },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  commentHeader: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    height: COMMENT_HEADER_HEIGHT,
  },
  bar: { flex: 1, height: 5, borderRadius: radius.s, backgroundColor: colors.light.line },
  count: { ...fonts.semibold, color: colors.light.text },
});
