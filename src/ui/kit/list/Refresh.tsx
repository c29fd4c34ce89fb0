import { RefreshControl, type RefreshControlProps } from 'react-native';
import { IsAndroid } from '@/foundation/constants';

const looks = IsAndroid
  ? { colors: ['#3ad564', '#00ff00'], progressBackgroundColor: '#fff' }
  : { tintColor: 'grey', title: '加载中...', titleColor: '#000' };

/** Pull to refresh, as every list shows it. */
export function Refresh(props: RefreshControlProps) {
  return <RefreshControl {...looks} {...props} />;
}
