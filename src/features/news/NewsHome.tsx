import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DEFAULT_MODAL_DELAY_MS } from '@/shell/navigation/navDelays';
import { handleNavBarButtonPress, useNavigatorEvent } from '@/shell/navigation/navigatorEvents';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useTimeout } from '@/ui/kit/hooks/useTimeout';
import { TabBar } from '@/ui/kit/tabs/TabBar';
import { TabPages } from '@/ui/kit/tabs/TabPages';
import { colors, fonts } from '@/ui/kit/theme';
import { NewsPage } from './articles/NewsPage';
import { FantasyRanking } from './fantasy/FantasyRanking';

const LABELS = ['资讯', '范特西榜'];
const LEADERBOARD = 1;

/** The root of the News tab. It mounts when the tab is first selected. */
export function NewsHome({ navigator, jump }: ScreenProps<'News'>) {
  const [page, setPage] = useState(0);
  // The leaderboard mounts and unmounts only after the pages have stopped sliding.
  const [tabPage, setTabPage] = useState(page);
  const later = useTimeout();
  useEffect(() => later(() => setTabPage(page), DEFAULT_MODAL_DELAY_MS), [later, page]);

  useNavigatorEvent(navigator, event =>
    handleNavBarButtonPress(event, 'calendar', () => jump('News.SportsSchedule')),
  );

  const pages = [
    { key: 'news', render: () => <NewsPage navigator={navigator} jump={jump} /> },
    { key: 'leaderboard', render: () => (tabPage === LEADERBOARD ? <FantasyRanking /> : null) },
  ];
  return (
    <View style={styles.page}>
      <TabBar
        tabs={LABELS}
        index={page}
        onPress={setPage}
        height={30}
        style={styles.tabs}
        labelStyle={styles.label}
        lineStyle={styles.line}
      />
      <TabPages pages={pages} index={page} onIndexChange={setPage} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  tabs: { paddingHorizontal: 60 },
  label: { ...fonts.semibold, fontSize: 13 },
  line: { height: 1.5, backgroundColor: colors.accent },
});
