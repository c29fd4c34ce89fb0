import type * as Phone from './clipboard';

export const copyText: typeof Phone.copyText = async text => {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return false;
  }
};
