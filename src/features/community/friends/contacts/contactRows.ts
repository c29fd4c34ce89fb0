import type { ExternalFriendsDto, FriendRelationDto } from '@/foundation/records';
import type { PhoneContact } from '@/platform/contacts';

export type ContactSection = 'Zembrix' | 'NotZembrix';

/** A section's heading, a contact who is a user, or one who can be invited. */
export type ContactRow = { key: string } & (
  | { kind: 'heading'; section: ContactSection }
  | { kind: 'matched'; name: string; relation: FriendRelationDto }
  | { kind: 'unknown'; name: string; number: string }
);

const digitsOf = (number: string) => number.replace(/\D/g, '');

export const getContactListFromContacts = (contacts: readonly PhoneContact[]) =>
  contacts.flatMap(({ phoneNumbers }) => phoneNumbers.map(digitsOf));

const displayName = ({ givenName, familyName, phoneNumbers }: PhoneContact) =>
  [givenName, familyName].filter(Boolean).join(' ') || (phoneNumbers[0] ?? '');

/** Returns the match for the first of the contact's numbers that belongs to a user. */
const findContactMatch = ({ phoneNumbers }: PhoneContact, matches: ExternalFriendsDto) =>
  phoneNumbers.map(number => matches[digitsOf(number)]).find(match => match?.relationUser);

const heading = (section: ContactSection): ContactRow => ({
  key: section,
  kind: 'heading',
  section,
});

/** Both sections as one list. They hold only their headings while `matches` is empty. */
export function createDataSource(
  contacts: readonly PhoneContact[] = [],
  matches: ExternalFriendsDto = {},
): ContactRow[] {
  const matched = [heading('Zembrix')];
  const unknown = [heading('NotZembrix')];
  if (Object.keys(matches).length > 0) {
    contacts.forEach((contact, index) => {
      // Contacts can share numbers and names; their index in the address book is unique.
      const key = String(index);
      const name = displayName(contact);
      const relation = findContactMatch(contact, matches);
      if (relation) matched.push({ key, kind: 'matched', name, relation });
      else unknown.push({ key, kind: 'unknown', name, number: contact.phoneNumbers[0] ?? '' });
    });
  }
  return [...matched, ...unknown];
}
