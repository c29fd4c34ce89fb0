import { useSelector } from 'react-redux';
import { selectErrorInfo } from '@/service/selectors';
import { Toast } from './Toast';

/** The toast that the base screen renders over every screen, with its text from the store. */
export function ErrorInfo() {
  const { text, visible } = useSelector(selectErrorInfo);
  return <Toast text={text} isVisible={visible === true} />;
}
