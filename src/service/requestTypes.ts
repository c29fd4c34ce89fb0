import type { PayloadActionCreator } from './createAction';

/** The options of one HTTP call, rebuilt from the payload for every run. */
export type FetchOptions = {
  method?: string;
  /** The query of a GET, HEAD or DELETE; the body of every other method. */
  body?: unknown;
  headers?: Record<string, string>;
  requireServiceToken?: boolean;
  requireAuthToken?: boolean;
  transformResponseBody?: (body: never) => unknown;
  /** Adds a timestamp to the query, so that no HTTP cache serves the request. */
  cache?: 'no-cache';
  /** Both are written by the request saga. */
  Authorization?: string;
  signal?: AbortSignal;
};

export type CacheOptions = {
  maxAgeSeconds?: number;
  /** Revalidates the stored response with its ETag once it is stale. */
  cacheUntilETagChanges?: boolean;
  fileStorage?: { enabled?: boolean; actionNameAsKey?: boolean };
};

export type RunCacheOptions = CacheOptions & { actionName?: string; forceFetch?: unknown };

export type KeptHeaders = { totalCount?: number; [name: string]: string | number | undefined };

export type ApiSuccess<Reply = unknown> = {
  status: number;
  ok: true;
  response?: unknown;
  headers: KeptHeaders;
  res: Reply;
  /** Unix time in seconds. Set only by the revalidating cache. */
  cacheEntryTime?: number;
};

/** A failure holds its request's token and user input: never log, persist or send it. */
export type ApiFailure = {
  ok: false;
  /** A field `status` of the error body replaces the HTTP status here. */
  status?: number;
  /** Absent when no response arrived. */
  httpStatus?: number;
  message?: string;
  code?: number;
  fetchUrl?: string;
  fetchOptions?: unknown;
  headers?: KeptHeaders;
  /** Further fields of the server's error body. */
  [field: string]: unknown;
};

export type ApiResult<Reply = unknown> = ApiSuccess<Reply> | ApiFailure;

/** A response as the store holds it: a bare list is wrapped in `{ asArray }`. */
type Stored<Reply> = Reply extends readonly (infer Item)[] ? { asArray: Item[] } : Reply;

type Callback<Argument> = { callback?: (result: Argument) => void; payload?: object };

/** Keys that every request payload may hold beside the fields of its own endpoint. */
export type ReservedKeys<Reply = unknown> = {
  /** Bypasses the cache and stores the new response. Only `true` also hides the loading mask. */
  refreshing?: boolean | number;
  disableLoadingMask?: boolean;
  disableErrorInfo?: boolean;
  onSuccess?: Callback<ApiSuccess<Reply> & { fetchUrl: string }>;
  onFailure?: Callback<ApiFailure>;
  /**
   * Called instead of `onSuccess` or `onFailure` when a newer request of the same name cancels this
   * one.
   */
  onSuperseded?: () => void;
  /** Stored with the outcome, so that a reader can tell which fields the outcome belongs to. */
  requestKey?: string;
  /** Runs in place of the sign-in dialog when there is no user token. The request isn't resumed. */
  onSignInNeeded?: () => void;
};

export type RequestPayload<Fields = object, Reply = unknown> = Fields & ReservedKeys<Reply>;

export type RequestFlags = {
  disableLoadingMask?: boolean;
  disableErrorInfo?: boolean;
  /** The previous payload stays visible while the request runs again. */
  preservePayload?: boolean;
  /**
   * After an equal response the payload stays the same object, and so does each part that is equal.
   */
  supportsImmutable?: boolean;
  /** Further actions of this request are dropped while one is in flight. */
  sentOnce?: boolean;
  /** Beside `sentOnce`: it is free, so a lost response isn't worth waiting for a connection. */
  costsNothing?: boolean;
};

export type TokenKind = 'user' | 'service' | 'userOrService';

export type HttpActionDescriptor = RequestFlags & {
  name: string;
  token?: TokenKind;
  fetchArgs: (payload: never) => [url: string, options: FetchOptions];
  cacheOptions?: CacheOptions;
};

export type RequestEntry = HttpActionDescriptor & {
  success: PayloadActionCreator<unknown>;
  failure: PayloadActionCreator<unknown>;
};

type Arguments<Payload> =
  Record<never, never> extends Payload ? [payload?: Payload] : [payload: Payload];

/**
 * Starts a request when it is dispatched. Sagas wait for its outcome with
 * `take(getUserInfo.success)`; its string form is the name of the request.
 */
export type RequestCreator<Fields = object, Reply = unknown> = {
  (
    ...args: Arguments<RequestPayload<Fields, Reply>>
  ): { type: string; payload: RequestPayload<Fields, Reply> };
  type: string;
  success: PayloadActionCreator<Stored<Reply>>;
  failure: PayloadActionCreator<ApiFailure>;
};

/** A request's action creator, or anything whose string form is the request's name. */
export type RequestName = { type: string } | { toString(): string };
