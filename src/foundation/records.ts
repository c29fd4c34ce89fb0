// The services' record types, shared by the app and the sandbox. A field is optional unless the
// app's rules rely on it, because the services omit empty fields.

export type * from './records/account';
export type * from './records/common';
export type * from './records/community';
export type * from './records/contests';
export type * from './records/files';
export type * from './records/games';
export type * from './records/mall';
export type * from './records/players';
export type * from './records/predictions';
export type * from './records/replies';
