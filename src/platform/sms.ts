import { Linking, Platform } from 'react-native';

/** Opens the phone's message app with the text ready to send. False when there is none. */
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
