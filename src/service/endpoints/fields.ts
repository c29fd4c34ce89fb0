/** Kinds of payload fields that many endpoints share. */

/** Ids are numbers on the wire, and texts where they come from a link or a map's key. */
export type Id = number | string;

/** One value, or several: as a list, which is sent joined by ",", or as a text already joined. */
export type Values = Id | readonly Id[];

export type Paging = { pageNo?: Id; pageSize?: Id };

/** Asks the service to include further records in its reply. */
export type Expand = { expand?: Values };

/** A true value sends the user's token in place of the service's, never the value itself. */
export type AsUser = { authToken?: unknown };
