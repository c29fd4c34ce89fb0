import { Contact, ContactField, requestPermissionsAsync } from 'expo-contacts';

export type PhoneContact = { id: string; name: string; phoneNumbers: string[] };

/** Everybody in the phone's address book, or null when the user does not let us look. */
export async function readContacts(): Promise<PhoneContact[] | null> {
  const { granted } = await requestPermissionsAsync();
  if (!granted) return null;
  const people = await Contact.getAllDetails([ContactField.FULL_NAME, ContactField.PHONES]);
  return people.map(person => ({
    id: person.id,
    name: person.fullName ?? '',
    phoneNumbers: (person.phones ?? []).flatMap(phone => phone.number ?? []),
  }));
}
