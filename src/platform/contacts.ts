import { Contact, ContactField } from 'expo-contacts';
import { askForContacts } from './contactsConsent';

export type PhoneContact = {
  givenName: string;
  familyName: string;
  /** Unformatted: with the address book's spaces, dashes and country codes. */
  phoneNumbers: string[];
};

/** The phone's address book: null if the user refuses access, empty if it can't be read. */
export async function readContacts(): Promise<PhoneContact[] | null> {
  try {
    if (!(await askForContacts())) return null;
    const people = await Contact.getAllDetails([
      ContactField.GIVEN_NAME,
      ContactField.FAMILY_NAME,
      ContactField.PHONES,
    ]);
    return people.map(person => ({
      givenName: person.givenName ?? '',
      familyName: person.familyName ?? '',
      phoneNumbers: (person.phones ?? []).flatMap(phone => phone.number ?? []),
    }));
  } catch {
    return [];
  }
}
