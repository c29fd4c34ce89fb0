import * as Updates from 'expo-updates';

export type CodeUpdate = { label: string; appVersion: string };

/** The id of the update that has been fetched and doesn't run yet. */
let waitingId: string | undefined;

/**
 * New code over the air. Without an update server in the build's configuration there is never
 * an update to find, and every question is answered at once.
 */
export const codeUpdates = {
  /** Looks for an update and fetches it; it runs from the next `installWaiting` on. */
  async check(): Promise<void> {
    if (!Updates.isEnabled || __DEV__) return;
    try {
      const { isAvailable } = await Updates.checkForUpdateAsync();
      if (isAvailable) waitingId = (await Updates.fetchUpdateAsync()).manifest?.id;
    } catch {
      // No connection: the next return to the foreground asks again.
    }
  },
  async installWaiting(): Promise<boolean> {
    if (!waitingId) return false;
    waitingId = undefined;
    try {
      await Updates.reloadAsync();
      return true;
    } catch {
      return false; // The next start takes it.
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
