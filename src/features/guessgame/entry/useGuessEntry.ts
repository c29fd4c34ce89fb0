import { useEffect, useRef } from 'react';
import { GENERAL_HTTP_ERROR } from '@/foundation/appConstants';
import { EntryFeeType } from '@/foundation/codes/contests';
import { addGuessGameEntries, createUserGuessGame } from '@/service/endpoints/guessGames';
import type { ApiFailure } from '@/service/httpAction';
import { usePaidRequest } from '@/shell/screen/usePaidRequest';
import type { NumberSelectorHandle } from '@/ui/kit/forms/NumberSelector';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { useToast } from '@/ui/kit/hooks/useToast';
import { useUserChange } from '@/ui/kit/hooks/useUserChange';
import { entryProof } from './entryProof';
import { dismissGuessGameSubmitting, type GuessGameSubmittingParams } from './launchers';

const ENTERED = '参赛成功！';

/** Sends the entry dialog's request, closes the dialog and calls the opener's callbacks. */
export function useGuessEntry(params: Partial<GuessGameSubmittingParams>) {
  const { createPostBody, addEntriesPostBody, onFailure, onCancel } = params;
  const toast = useToast();
  const picker = useRef<NumberSelectorHandle>(null);
  const hasEntered = useRef(false);
  const isSearching = useRef(false);

  const options = {
    ...entryProof(params.predictionId, params.currentEntries),
    doneText: ENTERED,
    onSearch: () => {
      isSearching.current = true;
    },
    // Recharging buys tickets, not coins.
    opensRecharge: params.entryFeeType !== EntryFeeType.GoldCoin,
    onDone: () => {
      hasEntered.current = true;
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

  // The figures are those of the user who opened the dialog.
  useUserChange(dismissGuessGameSubmitting);

  const submit = (entryQuantity: number, usedPicker: NumberSelectorHandle | null) => {
    picker.current = usedPicker;
    isSearching.current = false;
    if (createPostBody) create.send({ ...createPostBody, entryQuantity });
    else if (addEntriesPostBody) add.send({ ...addEntriesPostBody, entryQuantity });
  };

  // Closing would seem to call the payment off. A search for it can take too long to wait for.
  const isPaying = create.isLocked || add.isLocked;
  const close = () => {
    if (!isPaying || isSearching.current) dismissGuessGameSubmitting();
  };

  // The back key closes the dialog too, so this waits for the unmount.
  const reportCancel = useStableCallback(() => {
    if (!hasEntered.current) onCancel?.();
  });
  useEffect(() => reportCancel, [reportCancel]);

  return { submit, close, isBusy: create.isBusy || add.isBusy };
}
