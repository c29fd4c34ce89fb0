import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { askToConfirm } from '@/platform/askToConfirm';
import { getUserProfile, updateUserInfo } from '@/service/endpoints/user';
import { type RootState, selectIsSignedIn, selectUserInfo } from '@/service/selectors';
import { setUserInfo } from '@/service/state/userInfo';
import { NavRightButton } from '@/shell/navigation/NavRightButton';
import { NavBar } from '@/shell/navigation/navBars';
import { handleAndroidBack, useNavigatorEvent } from '@/shell/navigation/navigatorEvents';
import type { ScreenProps } from '@/shell/navigation/routes';
import { changeOf } from '@/shell/screen/changes';
import { useSubmit } from '@/shell/screen/useSubmit';
import { BlankPage } from '@/ui/kit/feedback/BlankPage';
import { useToast } from '@/ui/kit/hooks/useToast';
import { type Edits, getAndValidateData, hasEdits, withChanges } from './changes';
import { UserInfoForm } from './UserInfoForm';

/** Edits the user's avatar, nick and sex, which are saved in one request. */
export function UserInfo({ navigator }: ScreenProps<'Setting.UserInfo'>) {
  const store = useStore<RootState>();
  const user = useSelector(selectUserInfo);
  const isKnown = user.id !== undefined;
  const isSignedIn = useSelector(selectIsSignedIn);
  const toast = useToast();

  // The edits are initialised from the user's record, and reset only when another user signs in.
  const stored: Edits = { nick: user.nick ?? '', sex: user.sex, avatar: '' };
  const [edits, setEdits] = useState(stored);
  const [editedId, setEditedId] = useState(user.id);
  if (isKnown && editedId !== user.id) {
    setEditedId(user.id);
    setEdits(stored);
  }

  const { send, isBusy } = useSubmit(updateUserInfo, {
    doneText: '成功更改',
    changes: [changeOf(getUserProfile, { userId: user.id })],
    // Other screens show this record, and reading it anew can fail.
    onWritten: (_reply, { data }) =>
      store.dispatch(setUserInfo(withChanges(selectUserInfo(store.getState()), data))),
    onDone: () => navigator.pop(),
  });
  const save = () => {
    if (!isKnown) return toast('请稍候再试');
    const checked = getAndValidateData(user, edits);
    if ('problem' in checked) toast(checked.problem);
    else send(checked);
  };

  const leave = async () => {
    if (isKnown && hasEdits(user, edits)) {
      const question = '已修改内容将不做保存，是否确认返回？';
      if (!(await askToConfirm(question, { isDestructive: true }))) return;
    }
    navigator.pop();
  };
  useNavigatorEvent(navigator, event => handleAndroidBack(event, leave));

  return (
    <View style={styles.page}>
      <NavBar
        navigator={navigator}
        title="个人信息"
        backConfirm={leave}
        renderRightButton={() => (
          <NavRightButton
            Type={NavRightButton.rightBtnType.Save}
            disabled={isBusy}
            onPress={save}
          />
        )}
      />
      {isKnown ? (
        <UserInfoForm
          edits={edits}
          avatarUrl={user.avatarUrl || user.wechatUser?.avatarUrl}
          onChange={change => setEdits(old => ({ ...old, ...change }))}
        />
      ) : (
        <BlankPage text={isSignedIn ? '暂时无法读取个人信息' : '登录后才能编辑个人信息'} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
