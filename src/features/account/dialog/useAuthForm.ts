import { useMemo, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { AuthDialogMode } from '@/foundation/codes/account';
import { typedText } from '@/foundation/textWidth';
import {
  bindPhoneToThirdPartyUser,
  loginUserRequest,
  registerUserRequest,
  resetPassword,
  verifyVCodeIsCorrect,
} from '@/service/endpoints/account';
import type { ApiFailure, ReservedKeys } from '@/service/httpAction';
import { type RootState, selectAuthModal, selectIsSending } from '@/service/selectors';
import { type AuthModalState, setLoginError } from '@/service/state/auth';
import { wasRefused } from '@/service/tokens';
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
  /** What was entered for a new password whose response was lost. It may have been set. */
  const lost = useRef<Entered>(undefined);

  const send = useMemo(() => {
    const check = (
      fields: Checked,
      request: (entered: Entered, form: AuthModalState) => { type: string },
    ) => {
      const state = store.getState();
      if (selectIsBusy(state)) return;
      const now = selectAuthModal(state);
      const { phone, vcode } = now;
      // A password that is shown can be typed with pinyin.
      const password = typedText(now.password ?? '');
      const mistake = findMistake({ phone, vcode, password }, fields);
      const entered = { phone: digitsOf(phone), vcode: digitsOf(vcode), password };
      // Clear the previous error while the new request is in flight.
      if (mistake || now.errorMessage) dispatch(setLoginError(mistake ?? ''));
      if (!mistake) dispatch(request(entered, now));
    };
    /**
     * Sends a request that sets a password and uses up the code. After a lost response the next press
     * signs in with that password, and sends the request again only if the server refuses.
     */
    const submitPassword = (
      build: (entered: Entered, onFailure: ReservedKeys['onFailure']) => { type: string },
    ) =>
      check(['phone', 'vcode', 'password'], entered => {
        const { phone, password } = entered;
        const noteLoss = (failure: ApiFailure) => {
          lost.current = wasRefused(failure) ? undefined : entered;
        };
        const request = build(entered, { callback: noteLoss });
        const wasLost = lost.current?.phone === phone && lost.current.password === password;
        if (!wasLost) return request;
        const callback = (failure: ApiFailure) => {
          if (wasRefused(failure)) dispatch(request);
        };
        const onFailure = { payload: { isTrial: true }, callback };
        return loginUserRequest({ phone, password, onFailure });
      });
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
      registration: () =>
        submitPassword((entered, onFailure) => registerUserRequest({ ...entered, onFailure })),
      newPassword: () =>
        submitPassword((entered, onFailure) => {
          const { phone, password } = entered;
          const callback = () => dispatch(loginUserRequest({ phone, password, onFailure }));
          return resetPassword({ ...entered, onSuccess: { callback }, onFailure });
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
