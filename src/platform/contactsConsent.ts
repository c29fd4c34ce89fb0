import { requestPermissionsAsync } from 'expo-contacts';

/** Requests permission to read contacts. The system prompts only if the user hasn't decided yet. */
export const askForContacts = async (): Promise<boolean> =>
  (await requestPermissionsAsync()).granted;
