import { buildSettings } from './buildSettings';
import type * as Phone from './playsAndroid';

export const playsAndroid: typeof Phone.playsAndroid = buildSettings.BROWSER_OS === 'android';
