/** A reply that takes the place of the usual one, or only delays it. */
export type Stub = {
  /** Any method when absent. */
  method?: string;
  /** "/fantasy/api/v0/userContests"; "*" at the end takes everything that begins so. */
  path: string;
  /** Without a status the usual reply follows after the delay. */
  status?: number;
  code?: number;
  message?: string;
  /** Sent as it is, so that a body needn't be JSON. */
  body?: string;
  /** In milliseconds. */
  delay?: number;
  /** How many requests get it; all of them when absent. */
  times?: number;
};

export type ReceivedRequest = {
  method: string;
  path: string;
  query: string;
  body: unknown;
  status: number;
  userId?: number;
};

const MOST_REQUESTS = 2000;

/** What tests and developers arrange for the next requests, and what has been asked so far. */
export class Stubs {
  private stubs: Stub[] = [];
  readonly received: ReceivedRequest[] = [];

  add(stub: Stub): void {
    this.stubs.unshift(stub);
  }

  clear(): void {
    this.stubs = [];
  }

  take(method: string, path: string): Stub | undefined {
    const stub = this.stubs.find(
      entry => (!entry.method || entry.method === method) && covers(entry.path, path),
    );
    if (stub?.times !== undefined && --stub.times <= 0) {
      this.stubs = this.stubs.filter(entry => entry !== stub);
    }
    return stub;
  }

  log(request: ReceivedRequest): void {
    this.received.push(request);
    if (this.received.length > MOST_REQUESTS) this.received.shift();
  }
}

const covers = (pattern: string, path: string): boolean =>
  pattern.endsWith('*') ? path.startsWith(pattern.slice(0, -1)) : pattern === path;
