import { StyleSheet } from 'react-native';
import { PageDots } from '@/ui/kit/tabs/PageDots';

type Props = { tabs: string[]; activeTab: number; goToPage: (index: number) => void };

/** One dot for each page of a category. */
export const EmojiPageDotTabBar = ({ tabs, activeTab, goToPage }: Props) => (
  <PageDots
    count={tabs.length}
    index={activeTab}
    onPress={goToPage}
    color="#d6d6d6"
    activeColor="#8b8b8b"
    spacing={28}
    style={styles.bar}
  />
);

const styles = StyleSheet.create({ bar: { height: 50 } });
