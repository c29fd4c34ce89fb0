import { makeEmitter } from './emitter';
import { recordStandInCall } from './standIn';

/** As the push service delivers it: Android gives `extras` as JSON text, iOS as a record. */
export type OpenedNotification = {
  id?: string | number;
  extras?: string | { deepLink?: string };
  deepLink?: string;
};

const emitter = makeEmitter<{ opened: OpenedNotification }>();
const record = (operation: string, details?: unknown) =>
  recordStandInCall('推送', operation, details);

/** Push notifications. A stand-in that never receives any: bind the push SDK here. */
export const push = {
  init: () => record('init'),
  notifyJsLoaded: () => record('notifyJsLoaded'),
  getRegistrationId: async (): Promise<string> => 'development-registration',
  onOpened: (listener: (notification: OpenedNotification) => void): (() => void) =>
    emitter.on('opened', listener),
  clearAllNotifications: () => record('clearAllNotifications'),
  setBadge: (count: number) => record('setBadge', count),
  /** Plays a user who taps a notification. */
  simulateOpened: (notification: OpenedNotification) => emitter.emit('opened', notification),
};
