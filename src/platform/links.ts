import { Linking } from 'react-native';

export const links = {
  /** Resolves to false when no app can open the URL. */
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
      // A browser has no app settings to open.
    }
  },
  /** The link that started the app, if one did. */
  getInitial: (): Promise<string | null> => Linking.getInitialURL(),
  onUrl(listener: (url: string) => void): () => void {
    const subscription = Linking.addEventListener('url', event => listener(event.url));
    return () => subscription.remove();
  },
};
