import { Share } from 'react-native';

/** The system's own share sheet. True when the user chose a target. */
export async function shareText(content: { message: string; url?: string }): Promise<boolean> {
  try {
    const { action } = await Share.share(
      content.url ? { message: content.message, url: content.url } : { message: content.message },
    );
    return action === Share.sharedAction;
  } catch {
    return false;
  }
}
