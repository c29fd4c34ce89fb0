/** A code of one of our tables, with the server's word for it. */
export type CodeDto = { id: number; name?: string };

/** A user as other records mention one. */
export type UserSummaryDto = { id?: number; nick?: string; avatarUrl?: string };

/** ISO 8601. */
export type TimeText = string;
