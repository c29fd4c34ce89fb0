/** A stub replaces a route's response, or only delays it. */
export type Stub = {
  /** Any method when absent. */
  method?: string;
  /** An exact path such as "/fantasy/api/v0/userContests", or a prefix that ends in "*". */
  path: string;
  /** Without a status or body, the normal response follows the delay. */
  status?: number;
  code?: number;
  message?: string;
  /** Sent verbatim, so it needn't be JSON. */
  body?: string;
  /** In milliseconds. */
  delay?: number;
  /** How many requests the stub applies to; all of them when absent. */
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

/** The active response stubs, and the log of received requests. */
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
