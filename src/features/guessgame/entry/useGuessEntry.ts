import { useEffect, useRef } from 'react';
import { GENERAL_HTTP_ERROR } from '@/foundation/appConstants';
import { addGuessGameEntries, createUserGuessGame } from '@/service/endpoints/guessGames';
import type { ApiFailure } from '@/service/httpAction';
import { usePaidRequest } from '@/shell/screen/usePaidRequest';
import type { NumberSelectorHandle } from '@/ui/kit/forms/NumberSelector';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { useToast } from '@/ui/kit/hooks/useToast';
import { entryProof } from './entryProof';
import { dismissGuessGameSubmitting, type GuessGameSubmittingParams } from './launchers';

const ENTERED = '参赛成功！';

/** Sends the entry dialog's request, closes the dialog and calls the opener's callbacks. */
export function useGuessEntry(params: Partial<GuessGameSubmittingParams>) {
  const { createPostBody, addEntriesPostBody, onSuccess, onFailure, onCancel } = params;
  const toast = useToast();
  const picker = useRef<NumberSelectorHandle>(null);
  const hasEnded = useRef(false);

  const options = {
    ...entryProof(params.predictionId, params.currentEntries),
    doneText: ENTERED,
    // `onPaid` also fires after the back key has closed the dialog, so the opener still reloads.
    onPaid: () => {
      hasEnded.current = true;
      onSuccess?.();
    },
    onDone: () => {
      picker.current?.clear();
      toast(ENTERED);
      dismissGuessGameSubmitting();
    },
    onRefused: (failure: ApiFailure) => {
      toast(failure.message || GENERAL_HTTP_ERROR);
      onFailure?.(failure);
      // The screen beneath shows the entries that the dialog's figures may lack.
      if (failure.isUnknown) dismissGuessGameSubmitting();
    },
  };
  const create = usePaidRequest(createUserGuessGame, options);
  const add = usePaidRequest(addGuessGameEntries, options);
  const isBusy = create.isBusy || add.isBusy;

  const submit = (entryQuantity: number, usedPicker: NumberSelectorHandle | null) => {
    picker.current = usedPicker;
    if (createPostBody) create.send({ ...createPostBody, entryQuantity });
    else if (addEntriesPostBody) add.send({ ...addEntriesPostBody, entryQuantity });
  };

  const reportCancel = useStableCallback(() => {
    if (!hasEnded.current) onCancel?.();
    hasEnded.current = true;
  });
  // The back key unmounts the dialog without calling `cancel`, so report the cancel on unmount.
  useEffect(() => reportCancel, [reportCancel]);
  const cancel = () => {
    if (isBusy) return;
    reportCancel();
    dismissGuessGameSubmitting();
  };

  return { submit, cancel, isBusy };
}
