import { AuthDialogMode } from '@/foundation/codes/account';
import { IsSmallPhone } from '@/foundation/constants';

type Look = { height: number; hasBack: boolean; hasClose: boolean };

/** In `LoginVCode` mode the card shrinks to this height, which clips the first page to its form. */
export const CODE_FORM_HEIGHT = IsSmallPhone ? 295 : 310;
const FIRST_PAGE_HEIGHT = IsSmallPhone ? 430 : 470;
const STEP_HEIGHT = 330;

export const looks: Readonly<Record<AuthDialogMode, Look>> = {
  [AuthDialogMode.Default]: { height: FIRST_PAGE_HEIGHT, hasBack: false, hasClose: true },
  [AuthDialogMode.Registration]: { height: STEP_HEIGHT, hasBack: true, hasClose: true },
  [AuthDialogMode.LoginVCode]: { height: CODE_FORM_HEIGHT, hasBack: true, hasClose: true },
  [AuthDialogMode.LoginPassword]: { height: STEP_HEIGHT, hasBack: true, hasClose: true },
  [AuthDialogMode.LoginWechat]: { height: CODE_FORM_HEIGHT, hasBack: true, hasClose: false },
  [AuthDialogMode.LoginQQ]: { height: CODE_FORM_HEIGHT, hasBack: true, hasClose: false },
  [AuthDialogMode.LoginWeibo]: { height: CODE_FORM_HEIGHT, hasBack: true, hasClose: true },
  [AuthDialogMode.UserProtocol]: { height: FIRST_PAGE_HEIGHT, hasBack: true, hasClose: true },
  [AuthDialogMode.ChangePassword]: { height: STEP_HEIGHT, hasBack: false, hasClose: true },
};
