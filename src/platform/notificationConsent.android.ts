import { PermissionsAndroid, Platform } from 'react-native';
import type * as Other from './notificationConsent';

/** From this API level on Android shows no notification without the user's consent. */
const ANDROID_13 = 33;

export const askForNotifications: typeof Other.askForNotifications = () => {
  if (Number(Platform.Version) < ANDROID_13) return;
  PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS').catch(() => {});
};
