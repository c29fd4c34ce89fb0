import { Linking, Platform } from 'react-native';

/** Opens the messaging app with the text filled in. Resolves to false if there is no such app. */
export async function composeSms(phoneNumber: string, body: string): Promise<boolean> {
  const separator = Platform.OS === 'ios' ? '&' : '?';
  const recipient = phoneNumber.replace(/[^\d+]/g, '');
  try {
    await Linking.openURL(`sms:${recipient}${separator}body=${encodeURIComponent(body)}`);
    return true;
  } catch {
    return false;
  }
}
