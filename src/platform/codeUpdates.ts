import * as Updates from 'expo-updates';

export type CodeUpdate = { label: string; appVersion: string };

/** The id of an update that is downloaded but not yet running. */
let waitingId: string | undefined;

/**
 * Over-the-air updates. In a build without an update server every call resolves at once and finds
 * no update.
 */
export const codeUpdates = {
  /** Checks for an update and downloads it. `installWaiting` applies it. */
  async check(): Promise<void> {
    if (!Updates.isEnabled || __DEV__) return;
    try {
      const { isAvailable } = await Updates.checkForUpdateAsync();
      if (isAvailable) waitingId = (await Updates.fetchUpdateAsync()).manifest?.id;
    } catch {
      // The check is repeated on the next return to the foreground.
    }
  },
  async installWaiting(): Promise<boolean> {
    if (!waitingId) return false;
    waitingId = undefined;
    try {
      await Updates.reloadAsync();
      return true;
    } catch {
      return false; // The next launch applies the update.
    }
  },
  async getRunning(): Promise<CodeUpdate | null> {
    if (!Updates.isEnabled || Updates.isEmbeddedLaunch || !Updates.updateId) return null;
    return { label: Updates.updateId, appVersion: Updates.runtimeVersion ?? '' };
  },
  async getPending(): Promise<CodeUpdate | null> {
    return waitingId ? { label: waitingId, appVersion: Updates.runtimeVersion ?? '' } : null;
  },
};
