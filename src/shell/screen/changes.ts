/**
 * A write announces which records it has changed, and every mounted hook that holds one of them loads
 * it again. This also reaches a screen that was opened after the write was sent.
 */
import { useEffect } from 'react';
import { makeEmitter } from '@/platform/emitter';
import type { RequestCreator } from '@/service/httpAction';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';

/** The responses of one request that have these in its fields or in the record itself. */
export type Change = { type: string; fields: object };

const emitter = makeEmitter<Record<string, object>>();

/** `changeOf(getContestDetail, { id })`; without fields, every response of the request. */
export const changeOf = <Fields extends object, Reply>(
  { type }: RequestCreator<Fields, Reply>,
  fields: Partial<NoInfer<Fields & Reply>> = {},
): Change => ({ type, fields });

export function announceChanges(changes: readonly Change[] = []): void {
  for (const { type, fields } of changes) emitter.emit(type, fields);
}

/** Calls `onChange` when a write has changed what this request returns for these fields. */
export function useChange(
  { type }: { type: string },
  fields: object | undefined,
  onChange: () => void,
  record?: object,
): void {
  const check = useStableCallback((changed: object) => {
    const held = new Map<string, unknown>(Object.entries({ ...record, ...fields }));
    const isHeld = Object.entries(changed).every(
      ([name, value]) => String(held.get(name)) === String(value),
    );
    if (fields && isHeld) onChange();
  });
  useEffect(() => emitter.on(type, check), [type, check]);
}
