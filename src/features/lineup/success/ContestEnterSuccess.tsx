import { useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ContestStatus } from '@/foundation/codes/contests';
import { BOTTOM_INSET, height, NAVBAR_HEIGHT } from '@/foundation/constants';
import { isESports } from '@/foundation/contestRules';
import { tryGetSameTournamentName } from '@/foundation/gameMaps';
import { showShareLineup } from '@/service/state/popupUI';
import { handleNavBarButtonPress, useNavigatorEvent } from '@/shell/navigation/navigatorEvents';
import type { ContestEnterSuccessParams, ScreenProps } from '@/shell/navigation/routes';
import { Button } from '@/ui/kit/buttons/Button';
import { OutlinedButton } from '@/ui/kit/buttons/OutlinedButton';
import { SUBMIT_FOOTER_BASE_HEIGHT, SubmitFooter } from '@/ui/kit/buttons/SubmitFooter';
import { LineupGrid } from '../grids/LineupGrid';
import { Summary } from './Summary';
import { getSportTheme, noTheme } from './sportThemes';

type Props = ScreenProps<'Lobby.ContestEnterSuccess'>;

/** Confirms an entry, shows its lineup, and links to more contests or back to the lobby. */
export function ContestEnterSuccess({ context, title, footerContext = {}, jump, ...props }: Props) {
  const dispatch = useDispatch();
  const contestInfo = context?.contestInfo;
  const { lineupId, gamesGroupingId, onLeftFooterButtonPress } = footerContext;

  const openShareLineupModal = () => {
    if (!context || !contestInfo) return;
    dispatch(
      showShareLineup({
        visible: true,
        prize: contestInfo.totalPrize ?? 0,
        status: ContestStatus.Upcoming,
        nick: context.nick,
        sportsId: contestInfo.sportsId,
        lineup: context.lineup,
        rewardTypeName: contestInfo.rewardTypeName,
        startTime: contestInfo.contestStartTime,
        useRealMap: true,
        lineupTemplateId: contestInfo.lineupTemplateId,
      }),
    );
  };
  useNavigatorEvent(props.navigator, event =>
    handleNavBarButtonPress(event, 'share', openShareLineupModal),
  );

  const hasLineup = !!lineupId && !Number.isNaN(Number(lineupId));
  return (
    <View style={styles.page}>
      {context && contestInfo ? (
        <Entered context={context} title={title} />
      ) : (
        <View style={styles.page} />
      )}
      <SubmitFooter>
        <OutlinedButton
          onPress={
            typeof onLeftFooterButtonPress === 'function'
              ? onLeftFooterButtonPress
              : () => jump('Lobby')
          }
        >
          {footerContext.leftFooterButtonText ?? '返回大厅'}
        </OutlinedButton>
        {contestInfo && gamesGroupingId && hasLineup ? (
          <Button
            onPress={() =>
              jump('Lobby.MultiContestReuseLineup', {
                sportsId: contestInfo.sportsId,
                gamesGroupingId,
                lineupId: Number(lineupId),
              })
            }
          >
            匹配其它竞赛
          </Button>
        ) : (
          <Button onPress={() => jump('MyContests')}>前往我的赛事</Button>
        )}
      </SubmitFooter>
    </View>
  );
}

type EnteredProps = Pick<ContestEnterSuccessParams, 'context' | 'title'>;

/** The summary collapses and reveals the lineup as the page scrolls. */
function Entered({ context, title }: EnteredProps) {
  const { lineup, contestInfo } = context;
  const { sportsId, lineupTemplateId } = contestInfo;
  const theme = getSportTheme(sportsId, lineupTemplateId);
  const tournament = isESports(sportsId) ? tryGetSameTournamentName(lineup) : undefined;

  // On a large phone the summary and the lineup both fit without scrolling.
  const [fitsScreen, setFitsScreen] = useState(false);
  const checkHeight = ({ nativeEvent }: LayoutChangeEvent) =>
    setFitsScreen(SUMMARY_HEIGHT + nativeEvent.layout.height <= PAGE_HEIGHT);
  const scrolled = useRef(new Animated.Value(0)).current;
  const whileCollapsing = (from: number, to: number) =>
    scrolled.interpolate({
      inputRange: [0, COLLAPSE_DISTANCE],
      outputRange: [from, to],
      extrapolate: 'clamp',
    });
  return (
    <View style={[styles.page, { backgroundColor: theme.ground }]}>
      <Animated.ScrollView
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], {
          useNativeDriver: false,
        })}
        contentContainerStyle={[styles.content, !fitsScreen && styles.foldable]}
      >
        {theme === noTheme ? null : (
          <Animated.View
            onLayout={checkHeight}
            style={{
              transform: [{ translateY: whileCollapsing(SUMMARY_HEIGHT - COLLAPSE_DISTANCE, 0) }],
            }}
          >
            <LineupGrid
              sportsId={sportsId}
              lineup={lineup}
              lineupTemplateId={lineupTemplateId}
              showTournament={isESports(sportsId) && !tournament}
            />
          </Animated.View>
        )}
      </Animated.ScrollView>
      <Animated.View
        pointerEvents="none"
        style={[
          styles.summary,
          {
            backgroundColor: theme.summary,
            height: whileCollapsing(SUMMARY_HEIGHT, 0),
            opacity: whileCollapsing(1, 0),
          },
        ]}
      >
        <View style={styles.unfolded}>
          <Summary context={context} title={title} theme={theme} tournament={tournament} />
        </View>
      </Animated.View>
    </View>
  );
}

const SUMMARY_HEIGHT = 350;
/** The scroll distance over which the summary collapses. */
const COLLAPSE_DISTANCE = 150;
const PAGE_HEIGHT = height - NAVBAR_HEIGHT - SUBMIT_FOOTER_BASE_HEIGHT - BOTTOM_INSET;

const styles = StyleSheet.create({
  page: { flex: 1 },
  // The lineup starts translated downwards; clipping keeps that from lengthening the page.
  content: { minHeight: PAGE_HEIGHT, paddingTop: COLLAPSE_DISTANCE, overflow: 'hidden' },
  /** Guarantees enough scroll range to collapse the summary, even with a short lineup. */
  foldable: { minHeight: PAGE_HEIGHT + COLLAPSE_DISTANCE },
  summary: { position: 'absolute', top: 0, left: 0, right: 0, overflow: 'hidden' },
  unfolded: { height: SUMMARY_HEIGHT },
});
