import * as Clipboard from 'expo-clipboard';

/** Resolves to true only if the text was copied. */
export async function copyText(text: string): Promise<boolean> {
  try {
    return (await Clipboard.setStringAsync(text)) !== false;
  } catch {
    return false;
  }
}
