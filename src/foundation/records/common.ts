/** A code from one of the code tables, with the server's display name. */
export type CodeDto = { id: number; name?: string };

/** The short form of a user that other records embed. */
export type UserSummaryDto = { id?: number; nick?: string; avatarUrl?: string };

/** ISO 8601. */
export type TimeText = string;
