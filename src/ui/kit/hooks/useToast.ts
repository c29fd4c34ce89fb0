import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { toggleErrorInfo } from '@/service/state/commonUI';

/** Returns `toast(text)`, for successes and failures alike. It also works after unmounting. */
export function useToast(): (text: string) => void {
  const dispatch = useDispatch();
  return useCallback(text => void dispatch(toggleErrorInfo({ visible: true, text })), [dispatch]);
}
