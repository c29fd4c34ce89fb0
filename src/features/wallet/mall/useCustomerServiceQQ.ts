import { useSelector } from 'react-redux';
import { selectAppConfig } from '@/service/selectors';

/** The customer service's QQ number, or an empty string if the configuration has none. */
export const useCustomerServiceQQ = (): string =>
  String(useSelector(selectAppConfig)?.officialContactInfo?.customerService?.QQ ?? '');
