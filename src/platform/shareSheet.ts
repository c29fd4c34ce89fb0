import { Share } from 'react-native';

type Content = {
  message: string;
  /** For targets that have a subject line. */
  title?: string;
  url?: string;
};

/**
 * The system's own share sheet. False when the user left it without choosing a target, which only
 * iOS and browsers can tell. Fails where there is no such sheet.
 */
export async function shareText({ message, title, url }: Content): Promise<boolean> {
  const { action } = await Share.share(url ? { message, title, url } : { message, title });
  return action !== Share.dismissedAction;
}
