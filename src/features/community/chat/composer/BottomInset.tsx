import { View } from 'react-native';
import { useBottomInset } from '@/ui/kit/insets/bottomEdge';

/** A spacer for the system's bottom bar, under the quick bar or the open emoji panel. */
export function BottomInset() {
  return <View style={{ height: useBottomInset() }} />;
}
