import type * as Phone from './codeUpdates';

/** A browser loads the newest code with the page. */
export const codeUpdates: typeof Phone.codeUpdates = {
  check: async () => {},
  installWaiting: async () => false,
  getRunning: async () => null,
  getPending: async () => null,
};
