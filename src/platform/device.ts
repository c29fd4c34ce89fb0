import * as Application from 'expo-application';
import { Platform } from 'react-native';
import app from '../../app.json';
import { getAdvertisingId, ownDeviceId } from './deviceIds';
import { playsAndroid } from './playsAndroid';

export const device = {
  isAndroid: Platform.OS === 'android' || playsAndroid,
  /** Stays the same as long as the app is installed. */
  uniqueId: ownDeviceId(),
  appVersion: Application.nativeApplicationVersion ?? app.expo.version,
  buildNumber: Application.nativeBuildVersion ?? '1',
  getAdvertisingId,
};
