import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { toggleLoadingMask } from '@/service/state/commonUI';

/** Shows that something is under way which no single request stands for. */
export function useLoadingMask(isWaiting: boolean): void {
  const dispatch = useDispatch();
  useEffect(() => {
    if (!isWaiting) return;
    dispatch(toggleLoadingMask(true));
    return () => void dispatch(toggleLoadingMask(false));
  }, [dispatch, isWaiting]);
}
