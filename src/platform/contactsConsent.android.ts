import { PermissionsAndroid } from 'react-native';
import type * as Shared from './contactsConsent';

/** Expo's own request shows no rationale and also asks for write permission. */
export const askForContacts: typeof Shared.askForContacts = async () => {
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.READ_CONTACTS, {
    title: 'Zembrix',
    message: '通讯录好友',
    buttonPositive: '确定',
  });
  return answer === PermissionsAndroid.RESULTS.GRANTED;
};
