import { useSelector } from 'react-redux';
import { selectAppConfig } from '@/service/selectors';

/** The empty text while the configuration names none. */
export const useCustomerServiceQQ = (): string =>
  String(useSelector(selectAppConfig)?.officialContactInfo?.customerService?.QQ ?? '');
