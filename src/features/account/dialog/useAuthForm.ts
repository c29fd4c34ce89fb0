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

/** These requests consume the SMS code, so the server would refuse a second one. */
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

/**
 * The dialog's submit handlers. Each validates its fields, then sends its request or shows the
 * error.
 */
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
      // Clear the previous error while the new request is in flight.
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
      codeCheck: (onVerified: () => void) =>
        check(['phone', 'vcode'], ({ phone, vcode }) =>
          verifyVCodeIsCorrect({ phone, vcode, onSuccess: { callback: onVerified } }),
        ),
      registration: () => check(['phone', 'vcode', 'password'], registerUserRequest),
      newPassword: () =>
        check(['phone', 'vcode', 'password'], entered => {
          const { phone, password } = entered;
          const callback = () => dispatch(loginUserRequest({ phone, password }));
          return resetPassword({ ...entered, onSuccess: { callback } });
        }),
      /** Binds the phone to the social account's existing user, or registers a new user. */
      socialPhone: () =>
        check(['phone', 'vcode'], ({ phone, vcode }, now) => {
          const request = now.existingUserNoPhone ? bindPhoneToThirdPartyUser : registerUserRequest;
          return request({ phone, vcode, ...credentialsOf(now) });
        }),
    };
  }, [dispatch, store]);

  return { form, isBusy, send };
}
