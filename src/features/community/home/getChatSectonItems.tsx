import { Image, StyleSheet } from 'react-native';
import { SportsGroupNameMap, SportsGroupsMap } from '@/foundation/codes/sports';
import { AnalyticsInstance } from '@/foundation/startup';
import type { Jump } from '@/shell/navigation/routes';
import { leaderboardSection } from '@/ui/icons/sections';
import { icons } from '@/ui/kit/registries/icons';
import type { SectionMenuItem } from './SectionMenu';

const rooms = [
  { key: 'Basketball', group: SportsGroupsMap.Basketball, icon: icons.chat.basketballChat },
  { key: 'Soccer', group: SportsGroupsMap.Soccer, icon: icons.chat.soccerChat },
  { key: 'ESports', group: SportsGroupsMap.Esports, icon: icons.chat.esportsChat },
];

/** The entries of the chat strip: the three rooms and the honour board. */
export function getChatSectonItems(jump: Jump, onEnterRoom: () => void): SectionMenuItem[] {
  const roomItems = rooms.map(({ key, group, icon }): SectionMenuItem => {
    const name = SportsGroupNameMap[group];
    return {
      key,
      textLabel: name,
      getIcon: () => <Image source={icon} style={styles.icon} />,
      onPressHandler: () => {
        AnalyticsInstance.trackEvent('ChatRoom', name, { label: 'fromCommunityLobby', value: 1 });
        onEnterRoom();
        jump('Community.ChatLobby', { initialSportsGroup: group });
      },
    };
  });
  return [
    ...roomItems,
    {
      key: 'Leaderboard',
      label: '荣耀榜',
      getIcon: leaderboardSection,
      onPressHandler: () => jump('Community.Ranking'),
    },
  ];
}

const styles = StyleSheet.create({ icon: { width: 36, height: 35 } });
