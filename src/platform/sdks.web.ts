import type * as Phone from './sdks';

// A browser has none of the SDKs.
export const loadAds: typeof Phone.loadAds = () => undefined;
export const loadAlipay: typeof Phone.loadAlipay = () => undefined;
export const loadCrashReports: typeof Phone.loadCrashReports = () => undefined;
export const loadPush: typeof Phone.loadPush = () => undefined;
export const loadStore: typeof Phone.loadStore = () => undefined;
export const loadWechat: typeof Phone.loadWechat = () => undefined;
