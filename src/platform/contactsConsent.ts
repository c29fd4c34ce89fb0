import { requestPermissionsAsync } from 'expo-contacts';

/** Asks for the right to read the address book, unless the user has answered before. */
export const askForContacts = async (): Promise<boolean> =>
  (await requestPermissionsAsync()).granted;
