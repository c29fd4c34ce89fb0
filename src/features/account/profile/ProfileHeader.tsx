import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { width } from '@/foundation/constants';
import { getSimplifiedNick, UserInfoUtils } from '@/foundation/helpers';
import type { UserProfileDto } from '@/foundation/records';
import { useLightBox } from '@/shell/modals/useLightBox';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Icon } from '@/ui/kit/pictures/Icon';
import { UserAvatar } from '@/ui/kit/pictures/UserAvatar';
import { colors, space, TOUCH_TARGET, text } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { BeginnerPill } from './BeginnerPill';

type Props = {
  profile: UserProfileDto;
  /** Makes the whole header a button. */
  onEdit?: () => void;
  /** Rendered at the right end. */
  children?: ReactNode;
};

export function ProfileHeader({ profile, onEdit, children }: Props) {
  const showPicture = useLightBox();
  const { avatarUrl: url, memberSince } = profile;
  const showAvatar = () => url && showPicture({ url, imgWidth: width, imgHeight: width });
  const days = memberSince ? dayjs().diff(memberSince, 'day', true) : undefined;

  const content = (
    <>
      <Touchable aria-label="查看头像" disabled={!url} onPress={showAvatar}>
        <UserAvatar url={url} diameter={ws(100)} />
      </Touchable>
      <View style={styles.facts}>
        <View style={styles.name}>
          <Text numberOfLines={1} style={styles.nick}>
            {getSimplifiedNick(profile.nick)}
          </Text>
          <Text style={styles.quiet}>{UserInfoUtils.getSexZhFromSexKey(profile.gender)}</Text>
        </View>
        {days !== undefined && days >= 0 ? (
          <Text style={styles.quiet}>{`已经加入Zembrix ${Math.round(days)}天`}</Text>
        ) : null}
        <BeginnerPill profile={profile} />
      </View>
      {children}
    </>
  );
  if (!onEdit) return <View style={styles.header}>{content}</View>;
  return (
    // Buttons can't be nested: screen readers and the keyboard use the chevron instead.
    <Pressable accessible={false} tabIndex={-1} style={styles.header} onPress={onEdit}>
      {content}
      <Touchable aria-label="编辑个人信息" style={styles.chevron} onPress={onEdit}>
        <Icon name="angle-right" size={24} color={colors.light.quiet} />
      </Touchable>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingVertical: space.xl,
    backgroundColor: colors.light.card,
  },
  facts: { flex: 1, gap: space.xs },
  name: { flexDirection: 'row', alignItems: 'baseline', gap: space.s },
  nick: { ...text.heading, flexShrink: 1, color: colors.light.text },
  quiet: { ...text.small, flexShrink: 0, color: colors.light.quiet },
  chevron: {
    width: TOUCH_TARGET,
    height: TOUCH_TARGET,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
});
