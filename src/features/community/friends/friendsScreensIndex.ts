/** The friends screens. The screen tree loads each by itself, never through this file. */
export { MyContacts } from './contacts/MyContacts';
export { Friends } from './list/Friends';
export { FriendsRequest } from './requests/FriendsRequest';
export { SearchResult } from './search/SearchResult';
