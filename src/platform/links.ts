import { Linking } from 'react-native';

export const links = {
  /** False when nothing on the device opens the address. */
  async open(url: string): Promise<boolean> {
    try {
      await Linking.openURL(url);
      return true;
    } catch {
      return false;
    }
  },
  async openSettings(): Promise<void> {
    try {
      await Linking.openSettings();
    } catch {
      // A browser has no settings page of the app.
    }
  },
  /** The link that started the app, if one did. */
  getInitial: (): Promise<string | null> => Linking.getInitialURL(),
  onUrl(listener: (url: string) => void): () => void {
    const subscription = Linking.addEventListener('url', event => listener(event.url));
    return () => subscription.remove();
  },
};
