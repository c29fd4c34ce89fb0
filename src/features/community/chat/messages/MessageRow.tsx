import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ChatMessage } from '@/foundation/records';
import type { Jump } from '@/shell/navigation/routes';
import { DateTime } from '@/ui/kit/text/DateTime';
import { colors, space, text } from '@/ui/kit/theme';
import { MessagePicture } from './MessagePicture';
import { MessageText } from './MessageText';
import { SenderAvatar } from './SenderAvatar';

type Props = { message: ChatMessage; isOwn: boolean; jump: Jump };

/** One message beside its sender's avatar: the user's own at the right, the others' at the left. */
export const MessageRow = memo(function MessageRow({ message, isOwn, jump }: Props) {
  const { user, image } = message;
  return (
    <View role="listitem" style={[styles.row, isOwn && styles.mirrored]}>
      <SenderAvatar user={user} jump={jump} />
      <View style={[styles.body, isOwn && styles.ownBody]}>
        <View style={[styles.heading, isOwn && styles.mirrored]}>
          <Text numberOfLines={1} style={[styles.quiet, styles.name]}>
            {user.name}
          </Text>
          <Text style={styles.quiet}>
            <DateTime time={message.createdAt} />
          </Text>
        </View>
        {image ? <MessagePicture url={image} caption={message.imageDescription} /> : null}
        {message.text ? <MessageText text={message.text} isOwn={isOwn} /> : null}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: space.s,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
  mirrored: { flexDirection: 'row-reverse' },
  body: { flex: 1, maxWidth: '76%', alignItems: 'flex-start', gap: space.xs },
  ownBody: { alignItems: 'flex-end' },
  heading: { flexDirection: 'row', alignSelf: 'stretch', gap: space.s },
  quiet: { ...text.small, flexShrink: 0, color: colors.light.quiet },
  name: { flexShrink: 1 },
});
