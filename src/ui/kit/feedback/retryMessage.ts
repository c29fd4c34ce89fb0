import { createContext } from 'react';

/** Replaces `RetryView`'s default message where the screen knows a better reason than the network. */
export const RetryMessageContext = createContext<string | undefined>(undefined);
