/*
 * Shows the private contests as a list with pull to refresh, a count above it and a navigation bar
 * button that opens the creation screen in private mode. The rows come from the request's own
 * result or, until there is one, from the result kept in the store. Loadable gets the request's
 * status and decides with hasData between the list and the empty view. Being on top of the
 * navigation also clears the community's invitation flag.
 */
import { useCallback, useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CustomizeType } from '@/foundation/codes/contests';
import { IsAndroid } from '@/foundation/constants';
import type { ContestDto } from '@/foundation/records';
import { useIsOnTop } from '@/platform/navigation';
import type { NavBarButton } from '@/platform/navigation/types';
import { getCustomContests } from '@/service/endpoints/community';
import { selectResult } from '@/service/selectors';
import { handleNavBarButtonPress, useNavigatorEvent } from '@/shell/navigation/navigatorEvents';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { getPKIcon } from '@/ui/icons/rooms';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import { NoData } from '@/ui/kit/feedback/NoData';
import { ExListView, ExListViewMode } from '@/ui/kit/list/ExListView';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, radius, space, text } from '@/ui/kit/theme';
import { EndOfList } from '../EndOfList';
import { useCommunityFlags } from '../useCommunityFlags';
import { CustomContestType } from './CustomContestType';
import { CustomContestRow } from './card/CustomContestRow';

/** A list up to this length needs no end-of-list footer. */
const SHORT_LIST = 5;

/**
 * The button takes its text as title on Android and as label with an icon elsewhere. The id is the
 * same in both forms, because the press handler below picks out the event by 'create'.
 */
const createButton: NavBarButton = IsAndroid
  ? { id: 'create', title: '创建竞赛', buttonFontSize: 13 }
  : { id: 'create', label: '创建竞赛', icon: icons.customContests.create, disableIconTint: true };

/** The private contests that the user has created or is invited to. */
export function CustomContestsLobby(props: ScreenProps<'Community.CustomContestsLobby'>) {
  const { navigator, jump } = props;
  const { data, status, reload, refresh } = useRequest(
    getCustomContests,
    {
      customizeType: CustomizeType.CustomPrivate,
      expand: 'prize_payout',
      disableLoadingMask: true,
    },
    { reloadOnAppear: true, keepResult: true },
  );
  // The list stored by the last visit is shown until the response arrives.
  const lastVisit = useSelector(selectResult('getCustomContests')).payload;
  // The defaults apply field by field: a response with three contests and no totalCount gives a
  // count of 3. With neither a response nor a stored result, the list is empty and the count is 0.
  const { contests = [], totalCount = contests.length } = data ?? lastVisit ?? {};

  const { clearFlag } = useCommunityFlags();
  const isOnTop = useIsOnTop();
  // Depends on isOnTop, so that the flag is also cleared when the user comes back to this screen,
  // not just when it mounts.
  useEffect(() => {
    if (isOnTop) clearFlag('hasNewContestInvite');
  }, [isOnTop, clearFlag]);

  // createButton is a module constant, so the buttons are set again only if the navigator changes.
  // What setButtons returns becomes the effect's cleanup.
  useEffect(() => navigator.setButtons({ rightButtons: [createButton] }), [navigator]);
  useNavigatorEvent(navigator, event =>
    handleNavBarButtonPress(event, 'create', () =>
      jump('Community.CreateCustomContest', { initialType: CustomContestType.Private }),
    ),
  );

  // Keeps its identity while jump stays the same, so a new render of the lobby doesn't hand the
  // list a new row renderer.
  const renderContest = useCallback(
    ({ item }: { item: ContestDto }) => (
      <View style={styles.card}>
        <CustomContestRow contest={item} jump={jump} />
      </View>
    ),
    [jump],
  );
  // hasData looks at the merged list, so a stored list counts as data even while the first request
  // is running.
  return (
    <View style={styles.page}>
      <Loadable
        status={status}
        hasData={contests.length > 0}
        ground="light"
        empty={empty}
        onRetry={reload}
      >
        <ExListView
          mode={ExListViewMode.Local}
          ground="light"
          dataSource={contests}
          isRefreshing={status === 'refreshing'}
          onRefresh={refresh}
          renderHeader={() => <Text style={styles.count}>{totalCount}条来自朋友的邀请</Text>}
          renderItem={renderContest}
          paginationAllLoadedView={
            contests.length > SHORT_LIST ? <EndOfList ground="light" /> : <View />
          }
        />
      </Loadable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.light.ground },
  count: { ...text.small, padding: space.m, color: colors.light.quiet },
  card: {
    marginHorizontal: space.m,
    marginBottom: space.m,
    borderRadius: radius.l,
    backgroundColor: colors.light.card,
  },
  emptyTitle: { ...fonts.semibold, letterSpacing: 1, color: colors.light.quiet },
  emptyHint: { ...fonts.regular, marginTop: 0, paddingVertical: 0 },
});

/**
 * Must stay below the styles, which it reads as soon as the module loads. The component may use it
 * from above, since it reads it only when it renders.
 */
const empty = (
  <NoData
    renderImage={() => getPKIcon(80, '#c9ccd4')}
    text="还没有人邀请你，"
    subText="快去创建个房间和朋友一起玩吧"
    textStyle={styles.emptyTitle}
    subTextStyle={styles.emptyHint}
  />
);
