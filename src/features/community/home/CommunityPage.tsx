import { StyleSheet, View } from 'react-native';
import { TABBAR_HEIGHT } from '@/foundation/constants';
import type { Navigator } from '@/platform/navigation';
import type { Jump } from '@/shell/navigation/routes';
import { ChatStrip } from './ChatStrip';
import { CommunityBar } from './CommunityBar';
import { DigestList } from './DigestList';

export const CommunityPage = ({ navigator, jump }: { navigator: Navigator; jump: Jump }) => (
  <View style={styles.page}>
    <CommunityBar navigator={navigator} jump={jump} />
    <ChatStrip jump={jump} />
    <DigestList navigator={navigator} jump={jump} />
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, paddingBottom: TABBAR_HEIGHT - 2 } });
