import * as Application from 'expo-application';
import { Platform } from 'react-native';
import app from '../../app.json';
import { getAdvertisingId, getDeviceId } from './deviceIds';
import { emulatesAndroid } from './emulatesAndroid';

export const device = {
  isAndroid: Platform.OS === 'android' || emulatesAndroid,
  /** Stays the same as long as the app is installed. */
  uniqueId: getDeviceId(),
  appVersion: Application.nativeApplicationVersion ?? app.expo.version,
  buildNumber: Application.nativeBuildVersion ?? '1',
  getAdvertisingId,
};
