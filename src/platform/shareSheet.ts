import { Share } from 'react-native';

type Content = {
  message: string;
  /** For targets that have a subject line. */
  title?: string;
  url?: string;
};

/**
 * Opens the system's share sheet. Resolves to false if the user dismissed it, which only iOS and
 * browsers report. Rejects where there is no share sheet.
 */
export async function shareText({ message, title, url }: Content): Promise<boolean> {
  const { action } = await Share.share(url ? { message, title, url } : { message, title });
  return action !== Share.dismissedAction;
}
