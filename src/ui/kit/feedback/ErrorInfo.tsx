import { useSelector } from 'react-redux';
import { selectErrorInfo } from '@/service/selectors';
import { Toast } from './Toast';

/** The toast that the base screen draws over every screen; it only shows what the store holds. */
export function ErrorInfo() {
  const { text, visible } = useSelector(selectErrorInfo);
  return <Toast text={text} isVisible={visible === true} />;
}
