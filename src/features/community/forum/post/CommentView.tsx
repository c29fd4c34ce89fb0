import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { createDateTimeString } from '@/foundation/dates';
import type { CommentDto, UserSummaryDto } from '@/foundation/records';
import { getSimplifiedNick } from '@/foundation/textWidth';
import type { LightBoxPicture } from '@/shell/modals/useLightBox';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { useClock } from '@/ui/kit/hooks/useClock';
import { colors, fonts, space, TOUCH_TARGET, touchSlop } from '@/ui/kit/theme';
import { AuthorLink } from './AuthorLink';
import { Content } from './Content';

type Props = {
  comment: CommentDto;
  onImagePress?: (picture: LightBoxPicture) => void;
  onCommentPress?: (commentUniqueId?: string) => void;
  onUserAvatarPress?: (userId?: number) => void;
  onCommentReplyPress?: (commentUniqueId?: string, writer?: UserSummaryDto) => void;
};

export const CommentView = memo(function CommentView({ comment, ...on }: Props) {
  const { uniqueId, createdByUser, createdTime, parentCommentUser } = comment;
  const { onCommentPress, onCommentReplyPress } = on;
  const time = useClock(() => createDateTimeString(createdTime, undefined, true, true));
  const content = (
    <Content
      body={comment.content}
      parentUserId={parentCommentUser?.id}
      simplifiedParentNick={getSimplifiedNick(parentCommentUser?.nick)}
      textStyle={styles.text}
      onImagePress={on.onImagePress}
    />
  );
  return (
    <View style={styles.comment}>
      <View style={styles.head}>
        <AuthorLink user={createdByUser} onPress={on.onUserAvatarPress} />
        <Text style={styles.time}>{time || createdTime}</Text>
      </View>
      {onCommentPress ? (
        // The role isn't "button": pictures inside are buttons, and buttons can't be nested.
        <Touchable role="group" onPress={() => onCommentPress(uniqueId)}>
          {content}
        </Touchable>
      ) : (
        content
      )}
      {onCommentReplyPress ? (
        <Touchable
          hitSlop={touchSlop(TOUCH_TARGET, REPLY_HEIGHT)}
          style={styles.reply}
          onPress={() => onCommentReplyPress(uniqueId, createdByUser)}
        >
          <Text style={styles.replyText}>回复</Text>
        </Touchable>
      ) : null}
    </View>
  );
});

const REPLY_HEIGHT = 28;
const { quiet, line } = colors.light;

const styles = StyleSheet.create({
  comment: {
    marginHorizontal: 20,
    marginBottom: space.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: line,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.m,
    marginBottom: 3,
  },
  time: { ...fonts.regular, fontSize: 11, color: quiet },
  text: { fontSize: 14, lineHeight: 20 },
  reply: {
    alignSelf: 'flex-end',
    alignItems: 'flex-end',
    minWidth: TOUCH_TARGET,
    height: REPLY_HEIGHT,
  },
  replyText: { ...fonts.regular, fontSize: 13, color: quiet },
});
