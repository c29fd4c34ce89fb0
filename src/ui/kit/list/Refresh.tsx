import { RefreshControl, type RefreshControlProps } from 'react-native';
import { IsAndroid } from '@/foundation/constants';
import { colors } from '../theme';

const looks = IsAndroid
  ? { colors: ['#3ad564', '#00ff00'], progressBackgroundColor: colors.light.card }
  : { tintColor: 'grey', title: '加载中...', titleColor: colors.black };

/** The pull-to-refresh control of all lists. */
export function Refresh(props: RefreshControlProps) {
  return <RefreshControl {...looks} {...props} />;
}
