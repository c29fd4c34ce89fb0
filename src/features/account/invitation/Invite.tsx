import { useState } from 'react';
import { Image, StyleSheet, Text, TextInput, View } from 'react-native';
import { IsIOS } from '@/foundation/constants';
import { typedText } from '@/foundation/textWidth';
import type { ScreenProps } from '@/shell/navigation/routes';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { KeyboardAvoidingWrapper } from '@/ui/kit/forms/KeyboardAvoidingWrapper';
import { useUserChange } from '@/ui/kit/hooks/useUserChange';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { UserAvatar } from '@/ui/kit/pictures/UserAvatar';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fieldFocus, fonts, radius, space, text } from '@/ui/kit/theme';
import { useClaim } from './useClaim';

/** Lets the user enter a friend's invite code, and shows the inviter once it is accepted. */
export function Invite({ isInvited = false, navigator }: ScreenProps<'Setting.Invite'>) {
  const [code, setCode] = useState('');
  const { claim, isBusy, isClaimed, inviter } = useClaim();
  const isAccepted = isInvited || isClaimed;
  useUserChange(() => navigator.pop());

  return (
    <KeyboardAvoidingWrapper behavior="padding">
      <ScrollPage contentContainerStyle={styles.content}>
        <View style={styles.circle}>
          <Image source={icons.gift} resizeMode="contain" style={styles.gift} />
        </View>
        <TextInput
          aria-label="邀请码"
          value={code}
          editable={!isAccepted}
          placeholder="请输入您获得的邀请码"
          placeholderTextColor="#747474"
          autoCorrect={false}
          underlineColorAndroid="transparent"
          style={[styles.box, styles.field, isAccepted && styles.locked]}
          onFocus={() => IsIOS && !isAccepted && setCode('')}
          onChangeText={setCode}
        />
        <Touchable
          disabled={isAccepted || isBusy}
          style={[
            styles.box,
            styles.button,
            isAccepted ? styles.accepted : isBusy && styles.locked,
          ]}
          onPress={() => claim(typedText(code))}
        >
          <Text style={[styles.buttonText, isAccepted && styles.acceptedText]}>
            {isAccepted ? '已接受邀请' : '确认'}
          </Text>
        </Touchable>
        {inviter ? (
          <View accessible style={styles.inviterLine}>
            <Text style={styles.quiet}>已接受来自好友</Text>
            <View style={styles.inviter}>
              <UserAvatar url={inviter.avatarUrl} diameter={40} />
              <Text numberOfLines={1} style={styles.nick}>
                {inviter.nick}
              </Text>
            </View>
            <Text style={styles.quiet}>的邀请</Text>
          </View>
        ) : null}
      </ScrollPage>
    </KeyboardAvoidingWrapper>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingTop: 35, paddingBottom: space.l },
  circle: {
    width: 100,
    height: 100,
    marginBottom: space.l,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round,
    backgroundColor: '#ffd449',
  },
  gift: { width: 50, height: 50 },
  box: { width: 250, height: 50, marginTop: space.l, borderRadius: 5 },
  field: {
    ...fonts.regular,
    ...fieldFocus,
    fontSize: 16,
    textAlign: 'center',
    borderWidth: 1,
    borderColor: colors.unchecked,
    color: colors.light.text,
  },
  locked: { opacity: 0.5 },
  button: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.black },
  accepted: { backgroundColor: colors.lines.table },
  buttonText: { ...fonts.regular, fontSize: 18, color: colors.onAction },
  acceptedText: { color: colors.light.quiet },
  inviterLine: {
    maxWidth: '90%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    marginTop: 30,
  },
  inviter: { flexShrink: 1, alignItems: 'center', gap: space.xs },
  quiet: { ...text.body, flexShrink: 0, color: colors.light.quiet },
  nick: { ...text.small, maxWidth: '100%', color: colors.light.text },
});
