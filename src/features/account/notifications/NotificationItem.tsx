import { Image, StyleSheet, Text, View } from 'react-native';
import { getSimplifiedNick } from '@/foundation/helpers';
import type { MessageDto } from '@/foundation/records';
import type { Jump } from '@/shell/navigation/routes';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { UserAvatar } from '@/ui/kit/pictures/UserAvatar';
import { icons } from '@/ui/kit/registries/icons';
import { DateTime } from '@/ui/kit/text/DateTime';
import { colors, fonts, radius, space, TOUCH_TARGET, text } from '@/ui/kit/theme';
import { readMessage } from './readMessage';

type Props = { message: MessageDto; jump: Jump };

/** One notification: its sender, action, target post and text. */
export function NotificationItem({ message, jump }: Props) {
  const { senderId, verb, target, body, isDeleted, reference, postId } = readMessage(message);
  const openPost = () => {
    if (postId) jump('Community.Post', { post: { uniqueId: postId } });
  };
  const openSender = () => {
    if (senderId !== undefined) jump('Setting.UserProfile', { userId: senderId });
  };

  return (
    <View style={styles.item}>
      <View style={styles.top}>
        <View style={styles.sentence}>
          <Touchable disabled={senderId === undefined} style={styles.sender} onPress={openSender}>
            <UserAvatar url={message.trigger?.avatarUrl} diameter={AVATAR} />
            <Text numberOfLines={1} style={styles.nick}>
              {getSimplifiedNick(message.trigger?.nick)}
            </Text>
          </Touchable>
          {verb ? <Text style={styles.verb}>{verb}</Text> : null}
        </View>
        <Text style={styles.time}>
          <DateTime time={message.createdTime} relativeToday />
        </Text>
      </View>
      <View style={styles.details}>
        {target ? (
          <Touchable role="link" hitSlop={targetSlop} style={styles.target} onPress={openPost}>
            <Text numberOfLines={1} style={styles.targetText}>
              {target}
            </Text>
          </Touchable>
        ) : null}
        {body ? <Text style={[styles.body, isDeleted && styles.deleted]}>{body}</Text> : null}
        {reference ? (
          <Touchable role="link" disabled={!postId} style={styles.reference} onPress={openPost}>
            <Image source={icons.file} resizeMode="contain" style={styles.file} />
            <Text numberOfLines={1} style={styles.referenceText}>
              {reference}
            </Text>
          </Touchable>
        ) : null}
      </View>
    </View>
  );
}

const AVATAR = 27;
const targetSlop = { bottom: space.l };
const hairline = StyleSheet.hairlineWidth;

const styles = StyleSheet.create({
  item: {
    paddingTop: space.xs,
    paddingHorizontal: space.l,
    borderBottomWidth: space.s,
    borderBottomColor: colors.light.ground,
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  sentence: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space.s },
  sender: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    minHeight: TOUCH_TARGET,
  },
  nick: { ...text.body, ...fonts.semibold, flexShrink: 1, color: colors.light.text },
  verb: { ...text.body, flexShrink: 0, color: colors.light.quiet },
  time: { ...text.small, color: colors.light.quiet },
  details: { marginLeft: AVATAR + space.s },
  target: { alignSelf: 'flex-start', paddingBottom: space.s },
  targetText: { ...text.body, color: colors.action },
  body: { ...text.body, marginBottom: space.m, color: colors.light.text },
  deleted: {
    padding: space.s,
    overflow: 'hidden',
    borderRadius: radius.s,
    color: colors.light.quiet,
    backgroundColor: colors.light.ground,
  },
  reference: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    minHeight: TOUCH_TARGET,
    borderTopWidth: hairline,
    borderTopColor: colors.light.line,
  },
  file: { width: 14, height: 14 },
  referenceText: { ...text.small, flex: 1, color: colors.light.quiet },
});
