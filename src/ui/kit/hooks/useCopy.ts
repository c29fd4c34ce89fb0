import { useCallback } from 'react';
import { copyToClipboard } from '@/foundation/appUtils';
import { useToast } from './useToast';

/** Returns `copy(text)`, which writes to the clipboard and shows the result as a toast. */
export function useCopy(): (text?: string | null) => Promise<void> {
  const toast = useToast();
  return useCallback(text => copyToClipboard(text, result => toast(result.text)), [toast]);
}
