import type { PayloadActionCreator } from './createAction';

/** What one exchange needs, built anew from the payload for every run. */
export type FetchOptions = {
  method?: string;
  /** The query of a GET, HEAD or DELETE; the body of every other method. */
  body?: unknown;
  headers?: Record<string, string>;
  requireServiceToken?: boolean;
  requireAuthToken?: boolean;
  transformResponseBody?: (body: never) => unknown;
  /** Puts a time marker into the query, so that nothing on the way answers from a cache. */
  cache?: 'no-cache';
  /** Written by the request saga. */
  Authorization?: string;
};

export type CacheOptions = {
  maxAgeSeconds?: number;
  /** Ask the server again with the entity tag of the stored reply once that reply is old. */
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
  /** Whole seconds since 1970, in the revalidating cache mode only. */
  cacheEntryTime?: number;
};

/** A failure holds the token and the typed fields of its request: never log, store or send it. */
export type ApiFailure = {
  ok: false;
  status?: number;
  message?: string;
  code?: number;
  fetchUrl?: string;
  fetchOptions?: unknown;
  headers?: KeptHeaders;
  /** Further fields of the server's error body. */
  [field: string]: unknown;
};

export type ApiResult<Reply = unknown> = ApiSuccess<Reply> | ApiFailure;

/** How a reply stands in the store: a bare list is wrapped into a record. */
export type Stored<Reply> = Reply extends readonly (infer Item)[] ? { asArray: Item[] } : Reply;

type Callback<Argument> = { callback?: (result: Argument) => void; payload?: object };

/** Keys that every request payload may hold beside the fields of its own endpoint. */
export type ReservedKeys<Reply = unknown> = {
  /** Skips the cached reply and stores the new one; exactly true also hides the loading mask. */
  refreshing?: boolean | number;
  disableLoadingMask?: boolean;
  disableErrorInfo?: boolean;
  onSuccess?: Callback<ApiSuccess<Reply> & { fetchUrl: string }>;
  onFailure?: Callback<ApiFailure>;
  /** A newer request of the same name has ended this one: neither of the two above will run. */
  onSuperseded?: () => void;
  /** `removeFetchResult` ends this run without an outcome, so a late reply isn't stored again. */
  endsWhenRemoved?: boolean;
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
  /** After an equal reply the payload stays the same object, and so does each part that is equal. */
  supportsImmutable?: boolean;
  /** From the first press until the answer, further actions of this request are dropped. */
  sentOnce?: boolean;
  /**
   * Requests that are read anew, past the cache, when the answer of this one is lost: nobody knows
   * then whether it was carried out. The lock of `sentOnce` holds until they have answered.
   */
  rereadWhenLost?: readonly string[];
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
 * `take(getUserInfo.success)`; its text form is the name of the request.
 */
export type RequestCreator<Fields = object, Reply = unknown> = {
  (
    ...args: Arguments<RequestPayload<Fields, Reply>>
  ): { type: string; payload: RequestPayload<Fields, Reply> };
  type: string;
  success: PayloadActionCreator<Stored<Reply>>;
  failure: PayloadActionCreator<ApiFailure>;
};

/** Whatever names a request: its action creator, or anything whose text form is the name. */
export type RequestName = { type: string } | { toString(): string };
