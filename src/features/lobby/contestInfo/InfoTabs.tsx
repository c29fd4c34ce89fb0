import { StyleSheet } from 'react-native';
import { CustomizeType, width } from '@/foundation/constants';
import type { BaseScreenProps } from '@/shell/navigation/routes';
import { TabBar } from '@/ui/kit/tabs/TabBar';
import { TabPages } from '@/ui/kit/tabs/TabPages';
import { space } from '@/ui/kit/theme';
import { onPhone } from '@/ui/kit/units';
import { ChatPage } from './ChatPage';
import type { ContestInfoContext } from './context';
import { GamesTab } from './GamesTab';
import { Participants } from './Participants';
import { PrizeTab } from './PrizeTab';
import { useChatTab } from './useChatTab';
import type { FullScreenChat } from './useFullScreenChat';

type Props = Pick<BaseScreenProps, 'navigator' | 'jump'> & {
  context: ContestInfoContext;
  sportsId?: number;
  userId?: number;
  index: number;
  onIndexChange: (index: number) => void;
  fullScreen: FullScreenChat;
};

export const CHAT_TAB = 3;

/** The four tabs under a contest's header, and their pages. */
export function InfoTabs(props: Props) {
  const { context, sportsId, userId, jump, index, onIndexChange, fullScreen } = props;
  const chat = useChatTab(sportsId);
  const isInvitation = context.customizeType?.id === CustomizeType.CustomPrivate;
  const tabs = [
    { label: '真实比赛', render: () => <GamesTab context={context} /> },
    { label: '奖励设置', render: () => <PrizeTab context={context} sportsId={sportsId} /> },
    {
      label: isInvitation ? '邀请的人' : '参赛者',
      render: () => <Participants context={context} userId={userId} jump={jump} />,
    },
    {
      label: chat.label,
      cornerMark: chat.cornerMark,
      render: () => (
        <ChatPage
          {...fullScreen}
          navigator={props.navigator}
          jump={jump}
          title={chat.label}
          roomName={chat.roomName}
          isShown={index === CHAT_TAB}
        />
      ),
    },
  ];
  const pressTab = (pressed: number) => {
    onIndexChange(pressed);
    if (pressed === CHAT_TAB) chat.onPress();
  };

  return (
    <>
      {fullScreen.hideContestInfo ? null : (
        <TabBar
          ground="light"
          tabs={tabs}
          index={index}
          onPress={pressTab}
          labelStyle={styles.tabLabel}
        />
      )}
      <TabPages
        pages={tabs.map(({ label, render }) => ({ key: label, render }))}
        index={index}
        onIndexChange={onIndexChange}
        canSwipe={index === CHAT_TAB ? false : undefined}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // The negative margin lets a five-character label use the tab's padding.
  tabLabel: { fontSize: onPhone(13, 14), maxWidth: width / 4, marginHorizontal: -space.s },
});
