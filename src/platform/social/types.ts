/** One social network's SDK. Operations give nothing when the user cancels. */
export type SocialAdapter = {
  isInstalled(): Promise<boolean>;
  isApiSupported(): Promise<boolean>;
  operations: Readonly<Record<string, (...args: never[]) => Promise<unknown>>>;
};

export type SharedContent = Record<string, unknown>;
