import { buildSettings } from './buildSettings';
import type * as Phone from './emulatesAndroid';

export const emulatesAndroid: typeof Phone.emulatesAndroid = buildSettings.BROWSER_OS === 'android';
