import { AuthDialogMode } from '@/foundation/codes/account';
import { createAction } from '../createAction';
import type { SocialCredentials } from '../endpoints/account';
import { createSlice, type ImmutableRecord, on, toImmutable } from './slice';

export type AuthForm = { phone?: string; vcode?: string; password?: string } & SocialCredentials;

export type AuthModalState = AuthForm & {
  showAuthDialog: boolean;
  mode: AuthDialogMode;
  existingUserNoPhone: boolean;
  errorMessage: string;
  /** Seconds until a new code can be requested; -1 when no countdown is running. */
  vcodeCountDown: number;
};

/**
 * Opens the sign-in dialog. `resumeCallback` continues the interrupted action after the sign-in.
 */
export const startLoginSaga = createAction<{ resumeCallback?: () => unknown } | undefined>(
  'startLoginSaga',
);
export const startWechatLogin = createAction('startWechatLogin');
export const startQQLogin = createAction('startQQLogin');
export const startWeiboLogin = createAction('startWeiboLogin');
export const logoutUserRequest = createAction('logoutUserRequest');
export const toggleAuthDialog = createAction<boolean>('toggleAuthDialog');
export const setLoginMode = createAction<{ mode: AuthDialogMode; existingUserNoPhone?: boolean }>(
  'setLoginMode',
);
export const setLoginError = createAction<string>('setLoginError');
export const setFormState =
  createAction<{ [Field in keyof AuthForm]: AuthForm[Field] | null }>('setFormState');
export const setVCodeCountDown = createAction<number>('setVCodeCountDown');
export const decrementVCodeCountDown = createAction('decrementVCodeCountDown');

const closed = {
  showAuthDialog: false,
  mode: AuthDialogMode.Default,
  existingUserNoPhone: false,
  phone: '',
  vcode: '',
  password: '',
  type: 0,
  code: undefined,
  accessToken: undefined,
  openId: undefined,
  errorMessage: '',
  vcodeCountDown: -1,
};

const formFields = [
  'phone',
  'vcode',
  'password',
  'type',
  'code',
  'accessToken',
  'openId',
  'weiboUserId',
] as const satisfies (keyof AuthForm)[];

const inModal = (state: ImmutableRecord, fields: Record<string, unknown>) =>
  state.update('modal', modal => (modal as ImmutableRecord).merge(fields));

export const auth = createSlice<ImmutableRecord>(
  toImmutable({ modal: closed }),
  on(toggleAuthDialog, (state, open) => {
    if (open) return inModal(state, { showAuthDialog: true });
    // Closing the dialog keeps the phone number and a running countdown.
    const { phone, vcodeCountDown, ...rest } = closed;
    return inModal(state, rest);
  }),
  on(setLoginMode, (state, { mode, existingUserNoPhone = false }) =>
    inModal(state, { mode, existingUserNoPhone, errorMessage: '' }),
  ),
  on(setLoginError, (state, errorMessage) => inModal(state, { errorMessage })),
  on(setFormState, (state, form) => {
    const given = formFields.filter(field => form[field] !== undefined && form[field] !== null);
    return inModal(state, Object.fromEntries(given.map(field => [field, form[field]])));
  }),
  on(setVCodeCountDown, (state, vcodeCountDown) => inModal(state, { vcodeCountDown })),
  on(decrementVCodeCountDown, state => {
    const seconds = state.getIn(['modal', 'vcodeCountDown']) as number;
    return seconds >= 0 ? inModal(state, { vcodeCountDown: seconds - 1 }) : state;
  }),
);
