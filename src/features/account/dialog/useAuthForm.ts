import { useMemo } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { AuthDialogMode } from '@/foundation/codes/account';
import {
  bindPhoneToThirdPartyUser,
  loginUserRequest,
  registerUserRequest,
  resetPassword,
  verifyVCodeIsCorrect,
} from '@/service/endpoints/account';
import { type RootState, selectAuthModal, selectIsSending } from '@/service/selectors';
import { type AuthModalState, setLoginError } from '@/service/state/auth';
import { digitsOf, findMistake } from '../auth/checks';

/** Each of these uses the code up: a second press could only be refused. */
const sentOnce = [
  'loginUserRequest',
  'registerUserRequest',
  'bindPhoneToThirdPartyUser',
  'resetPassword',
] as const;

const selectIsBusy = (state: RootState) => sentOnce.some(name => selectIsSending(name)(state));

const credentialsOf = ({ mode, type, ...form }: AuthModalState) => {
  const { code, accessToken, openId, weiboUserId } = form;
  if (mode === AuthDialogMode.LoginWechat) return { type, code };
  if (mode === AuthDialogMode.LoginQQ) return { type, accessToken, openId };
  return { type, accessToken, weiboUserId };
};

type Checked = Parameters<typeof findMistake>[1];
type Entered = { phone: number; vcode: number; password: string };

/** What the buttons of the dialog send. A mistake is shown in its place. */
export function useAuthForm() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const form = useSelector(selectAuthModal);
  const isBusy = useSelector(selectIsBusy);

  const send = useMemo(() => {
    const check = (
      fields: Checked,
      request: (entered: Entered, form: AuthModalState) => { type: string },
    ) => {
      const state = store.getState();
      if (selectIsBusy(state)) return;
      const now = selectAuthModal(state);
      const mistake = findMistake(now, fields);
      const { phone, vcode, password = '' } = now;
      const entered = { phone: digitsOf(phone), vcode: digitsOf(vcode), password };
      // What was wrong before must not stand there while the next answer is awaited.
      if (mistake || now.errorMessage) dispatch(setLoginError(mistake ?? ''));
      if (!mistake) dispatch(request(entered, now));
    };
    return {
      codeLogin: () =>
        check(['phone', 'vcode'], ({ phone, vcode }) =>
          loginUserRequest({ phone, vcode, onFailure: { payload: { autoRegister: true } } }),
        ),
      passwordLogin: () =>
        check(['phone', 'password'], ({ phone, password }) =>
          loginUserRequest({ phone, password }),
        ),
      codeCheck: (goOn: () => void) =>
        check(['phone', 'vcode'], ({ phone, vcode }) =>
          verifyVCodeIsCorrect({ phone, vcode, onSuccess: { callback: goOn } }),
        ),
      registration: () => check(['phone', 'vcode', 'password'], registerUserRequest),
      newPassword: () =>
        check(['phone', 'vcode', 'password'], entered => {
          const { phone, password } = entered;
          const callback = () => dispatch(loginUserRequest({ phone, password }));
          return resetPassword({ ...entered, onSuccess: { callback } });
        }),
      /** Gives the social account a phone: its own user's, or a new user's. */
      socialPhone: () =>
        check(['phone', 'vcode'], ({ phone, vcode }, now) => {
          const request = now.existingUserNoPhone ? bindPhoneToThirdPartyUser : registerUserRequest;
          return request({ phone, vcode, ...credentialsOf(now) });
        }),
    };
  }, [dispatch, store]);

  return { form, isBusy, send };
}
