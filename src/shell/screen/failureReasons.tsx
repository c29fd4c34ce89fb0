import { createContext, type ReactNode, useContext, useLayoutEffect, useState } from 'react';
import type { ApiFailure } from '@/service/httpAction';
import { RetryMessageContext } from '@/ui/kit/feedback/retryMessage';

export type FailureReason = 'signedOut' | 'notFound' | 'other';

const messages: Partial<Record<FailureReason, string>> = {
  signedOut: '加载失败，请登录后重试',
  notFound: '加载失败，内容不存在或已下线',
};

export const reasonOf = ({ status }: ApiFailure): FailureReason =>
  status === 404 ? 'notFound' : 'other';

type Update = (change: (reasons: FailureReason[]) => FailureReason[]) => void;
const UpdateContext = createContext<Update>(() => {});

/**
 * Collects why a screen's requests have failed. If they all failed for the same known reason, the
 * screen's `RetryView` names it instead of blaming the network.
 */
export function FailureReasons({ children }: { children: ReactNode }) {
  const [reasons, update] = useState<FailureReason[]>([]);
  const message = new Set(reasons).size === 1 ? messages[reasons[0]] : undefined;
  return (
    <UpdateContext value={update}>
      <RetryMessageContext value={message}>{children}</RetryMessageContext>
    </UpdateContext>
  );
}

/** Registers one request's failure with its screen, for as long as `reason` is set. */
export function useFailureReason(reason: FailureReason | undefined): void {
  const update = useContext(UpdateContext);
  useLayoutEffect(() => {
    if (!reason) return;
    update(reasons => [...reasons, reason]);
    return () => update(reasons => reasons.filter((_, i) => i !== reasons.indexOf(reason)));
  }, [reason, update]);
}
