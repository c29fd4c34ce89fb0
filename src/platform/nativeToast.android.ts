import { ToastAndroid } from 'react-native';
import type * as Elsewhere from './nativeToast';

export const showNativeToast: typeof Elsewhere.showNativeToast = text =>
  ToastAndroid.show(text, ToastAndroid.SHORT);
