// The records of the services, as the app and the sandbox know them. A field is optional unless
// the rules rely on it: the services leave out what they don't have.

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
