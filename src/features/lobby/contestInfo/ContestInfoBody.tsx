import { type ReactNode, useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomizeType } from '@/foundation/constants';
import type { PictureSource } from '@/foundation/records';
import type { BaseScreenProps } from '@/shell/navigation/routes';
import { GameTeamList } from '@/ui/kit/contest/lists/GameTeamList';
import { MemberList } from '@/ui/kit/contest/lists/MemberList';
import { onPhone } from '@/ui/kit/contest/units';
import { NoData, NoDataTheme } from '@/ui/kit/feedback/NoData';
import { RetryView } from '@/ui/kit/feedback/RetryView';
import { TabBar } from '@/ui/kit/tabs/TabBar';
import { TabPages } from '@/ui/kit/tabs/TabPages';
import { colors, space } from '@/ui/kit/theme';
import type { ContestInfoContext, ContestInfoFooterContext } from './context';
import { InfoFooter } from './InfoFooter';
import { InfoHeader } from './InfoHeader';
import { PrizeTab } from './PrizeTab';

type Props = Pick<BaseScreenProps, 'navigator' | 'jump'> & {
  context: ContestInfoContext;
  /** Without it there is no footer. */
  footerContext?: ContestInfoFooterContext;
  disableReuseButton?: boolean;
  /** Whether a free contest is offered with a video. */
  offersVideos?: boolean;
  sportsId?: number;
  /** Marks the user's own row among the participants. */
  userId?: number;
  tbg?: PictureSource;
  createRightButton?: () => ReactNode;
  /** Set when the contest could not be loaded. */
  onRetry?: () => void;
  /** Drawn over everything: the host's dialogs. */
  children?: ReactNode;
};

const ROW_HEIGHT = 50;

/** A contest before the user enters it: its games, its prizes and who takes part. */
export function ContestInfoBody(props: Props) {
  const { navigator, context, footerContext, sportsId, onRetry } = props;
  const isThere = !!context.startTime;
  // The header is there at once, and the pages under it a moment later.
  const hasPages = useDeferredValue(isThere);
  return (
    <View style={styles.page}>
      <InfoHeader
        navigator={navigator}
        sportsId={sportsId}
        tbg={props.tbg}
        context={context}
        createRightButton={props.createRightButton}
      />
      <View style={styles.pages}>
        {isThere && hasPages ? <Tabs {...props} /> : null}
        {onRetry ? <RetryView ground="light" onRetry={onRetry} /> : null}
      </View>
      {isThere && footerContext ? (
        <InfoFooter
          {...footerContext}
          status={context.status}
          entryFee={context.entryFee}
          disableReuseButton={props.disableReuseButton ?? false}
          offersVideos={props.offersVideos ?? false}
        />
      ) : null}
      {props.children}
    </View>
  );
}

function Tabs({ context, sportsId, userId, jump }: Props) {
  const [index, setIndex] = useState(0);
  const isInvitation = context.customizeType?.id === CustomizeType.CustomPrivate;
  const tabs = [
    {
      label: '真实比赛',
      render: () => (
        <GameTeamList
          games={context.games}
          gamesMap={context.gamesMap ?? {}}
          contentContainerStyle={styles.games}
        />
      ),
    },
    { label: '奖励设置', render: () => <PrizeTab context={context} sportsId={sportsId} /> },
    {
      label: isInvitation ? '邀请的人' : '参赛者',
      render: () => <Participants context={context} userId={userId} jump={jump} />,
    },
  ];
  return (
    <>
      <TabBar
        ground="light"
        tabs={tabs}
        index={index}
        onPress={setIndex}
        labelStyle={styles.tabLabel}
      />
      <TabPages
        pages={tabs.map(({ label, render }) => ({ key: label, render }))}
        index={index}
        onIndexChange={setIndex}
      />
    </>
  );
}

function Participants({ context, userId, jump }: Pick<Props, 'context' | 'userId' | 'jump'>) {
  const { opponentsList: list } = context;
  if (!list?.length) {
    return (
      <NoData
        theme={NoDataTheme.Light}
        imageSource={require('@/assets/no-data-memberlist.png')}
        text="暂无参赛者"
        style={styles.nobody}
      />
    );
  }
  return (
    <MemberList
      // The list itself never draws anew.
      key={list.length}
      type={MemberList.Type.Member}
      list={list}
      rowHeight={ROW_HEIGHT}
      customizeType={context.customizeType}
      customizeContestCreator={context.createdBy}
      celebrityUser={context.celebrityUser}
      userId={userId}
      jump={jump}
      contestStatus={context.status}
      contentContainerStyle={styles.members}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.light.card },
  pages: { flex: 1 },
  games: { paddingBottom: space.xl },
  members: { paddingVertical: space.s },
  tabLabel: { fontSize: onPhone(13, 14) },
  nobody: { backgroundColor: colors.light.card },
});
