import { isValidPhoneNumber } from '@/foundation/helpers';
import type { AuthForm } from '@/service/state/auth';

/** The API takes phone numbers and SMS codes as numbers. */
export const digitsOf = (text = '') => Number.parseInt(text, 10);

/** Each validator returns an error message, or undefined for a valid value. */
export const validatePhone = (phone = '') =>
  isValidPhoneNumber(phone) ? undefined : '请输入正确的手机号';

function validateVCode(vcode = '') {
  if (!vcode) return '请输入验证码';
  return vcode.length === 6 && digitsOf(vcode) ? undefined : '请输入6位数字';
}

const validatePassword = (password = '') =>
  password.length >= 6 && password.length <= 16 ? undefined : '密码需要6-16位数字、字母';

const checks = { phone: validatePhone, vcode: validateVCode, password: validatePassword };

/** Validates the fields in the given order and returns the first error message. */
export function findMistake(form: AuthForm, fields: readonly (keyof typeof checks)[]) {
  for (const field of fields) {
    const mistake = checks[field](form[field]);
    if (mistake) return mistake;
  }
  return undefined;
}
