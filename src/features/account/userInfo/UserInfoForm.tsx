import { Keyboard, StyleSheet, Text, TextInput, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { IsSmallPhone } from '@/foundation/constants';
import { UserInfoUtils } from '@/foundation/helpers';
import { toggleModal } from '@/service/state/commonUI';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { useToast } from '@/ui/kit/hooks/useToast';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { Icon } from '@/ui/kit/pictures/Icon';
import { pickImage } from '@/ui/kit/pictures/pickImage';
import { UserAvatar } from '@/ui/kit/pictures/UserAvatar';
import { colors, fieldFocus, fonts, space, text } from '@/ui/kit/theme';
import { avatarUrlOf, type Edits } from './changes';
import { ModalUserInfo } from './ModalUserInfo';
import { SexPicker } from './SexPicker';

type Props = { edits: Edits; avatarUrl?: string; onChange: (change: Partial<Edits>) => void };

const pickerOptions = {
  title: '更换头像',
  maxWidth: 1024,
  maxHeight: 1024,
  quality: 0.5,
};

export function UserInfoForm({ edits, avatarUrl, onChange }: Props) {
  const dispatch = useDispatch();
  const toast = useToast();
  const onChangeAvatar = () =>
    pickImage(
      pickerOptions,
      ({ data = '' }) => onChange({ avatar: data }),
      () => toast('无法读取这张图片'),
    );
  const onChangeGender = () => {
    Keyboard.dismiss();
    dispatch(toggleModal(ModalUserInfo.Type));
  };
  const chevron = <Icon aria-hidden name="angle-right" size={22} color={colors.light.quiet} />;

  return (
    <>
      <ScrollPage style={styles.page} contentContainerStyle={styles.content}>
        <Touchable style={[styles.row, styles.tall]} onPress={onChangeAvatar}>
          <Text style={[styles.label, styles.wide]}>头像</Text>
          <UserAvatar url={avatarUrlOf(edits, avatarUrl)} diameter={40} />
          {chevron}
        </Touchable>
        <View style={styles.row}>
          <Text style={styles.label}>昵称</Text>
          <TextInput
            aria-label="昵称"
            value={edits.nick}
            placeholder="只允许2-8个汉字，4-16个字母或数字"
            placeholderTextColor={colors.dark.quiet}
            autoCapitalize="none"
            autoCorrect={false}
            returnKeyType="done"
            style={styles.input}
            onChangeText={nick => onChange({ nick })}
          />
        </View>
        <Touchable style={styles.row} onPress={onChangeGender}>
          <Text style={[styles.label, styles.wide]}>性别</Text>
          <Text style={styles.value}>{UserInfoUtils.getSexZhFromSexKey(edits.sex)}</Text>
          {chevron}
        </Touchable>
      </ScrollPage>
      <ModalUserInfo>
        <SexPicker value={edits.sex} onValueChange={sex => onChange({ sex })} />
      </ModalUserInfo>
    </>
  );
}

const ROW_HEIGHT = 52;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.light.ground },
  content: { paddingTop: space.m },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    minHeight: ROW_HEIGHT,
    paddingHorizontal: space.l,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.light.line,
    backgroundColor: colors.light.card,
  },
  tall: { minHeight: 68 },
  label: { ...text.body, flexShrink: 0, color: colors.light.text },
  wide: { flex: 1 },
  value: { ...text.body, color: colors.light.quiet },
  input: {
    ...fonts.regular,
    ...fieldFocus,
    flex: 1,
    minWidth: 0,
    height: ROW_HEIGHT,
    padding: 0,
    fontSize: IsSmallPhone ? 13 : 14,
    textAlign: 'right',
    color: colors.light.quiet,
  },
});
