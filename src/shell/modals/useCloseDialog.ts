import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { toggleModal } from '@/service/state/commonUI';

/** Returns a function that closes the open `InScreenDialog`. */
export function useCloseDialog(): () => void {
  const dispatch = useDispatch();
  return useCallback(() => void dispatch(toggleModal('')), [dispatch]);
}
