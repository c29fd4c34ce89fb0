/** Types of payload fields that many endpoints share. */

/** Ids are numbers on the wire, and strings when they come from a link or an object key. */
export type Id = number | string;

/** One value or several: a list is sent joined by ",", a string as it is. */
export type Values = Id | readonly Id[];

export type Paging = { pageNo?: Id; pageSize?: Id };

/** Asks the service to include further records in its response. */
export type Expand = { expand?: Values };

/**
 * A truthy `authToken` selects the user's token over the service token. Its value is never sent.
 */
export type AsUser = { authToken?: unknown };
