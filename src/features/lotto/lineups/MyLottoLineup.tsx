import { useCallback } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SportsNameMap } from '@/foundation/codes/sports';
import type { UserLineupDto } from '@/foundation/records';
import { getReuseLineups } from '@/service/endpoints/userContests';
import { NavRightButton } from '@/shell/navigation/NavRightButton';
import { NavBar } from '@/shell/navigation/navBars';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import { getFixedRowLayout } from '@/ui/kit/list/fixedRows';
import { ListViewWithAddons } from '@/ui/kit/list/ListViewWithAddons';
import { Icon } from '@/ui/kit/pictures/Icon';
import { space, text } from '@/ui/kit/theme';
import { hs } from '@/ui/kit/units';
import { lightColors, lottoColors } from '../look';
import { dismissMyLottoLineupDialog } from './dialog';
import { LINEUP_ROW_LENGTH, LineupRow } from './LineupRow';

const getItemLayout = getFixedRowLayout(LINEUP_ROW_LENGTH);

const renderClose = () => (
  <NavRightButton label="关闭" onPress={dismissMyLottoLineupDialog}>
    <Icon name="chevron-down" size={14} color={lottoColors.blue} />
  </NavRightButton>
);

/** The lineups with which the user takes part in a period. */
export function MyLottoLineup(props: ScreenProps<'Modal.MyLottoLineupDialog'>) {
  const { gamesGroupingId, sportsId, myLottoLineupPeriodStr, awardedUserLineupIds } = props;
  const fields =
    gamesGroupingId === undefined ? undefined : { gamesGroupingId, disableLoadingMask: true };
  const { data: lineups, status = 'success', reload } = useRequest(getReuseLineups, fields);
  const renderRow = useCallback(
    (lineup: UserLineupDto) => (
      <LineupRow lineup={lineup} hasWon={!!awardedUserLineupIds?.some(id => id === lineup.id)} />
    ),
    [awardedUserLineupIds],
  );

  return (
    <View style={styles.page}>
      <NavBar
        navigator={props.navigator}
        title="我的参赛阵容"
        style={styles.bar}
        titleStyle={styles.title}
        showBackButton={false}
        renderRightButton={renderClose}
      />
      <View style={styles.header}>
        <Text style={styles.headerText}>
          {sportsId === undefined ? null : SportsNameMap[sportsId]}
          {myLottoLineupPeriodStr}
        </Text>
        {lineups ? <Text style={styles.headerText}>共{lineups.length}组阵容</Text> : null}
      </View>
      <Loadable
        status={status}
        hasData={!!lineups?.length}
        onRetry={reload}
        empty="暂无阵容"
        ground="light"
      >
        <ListViewWithAddons
          dataSource={lineups ?? []}
          renderRow={renderRow}
          getItemLayout={getItemLayout}
          showsVerticalScrollIndicator={false}
        />
      </Loadable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: lightColors.ground },
  bar: { backgroundColor: 'transparent' },
  title: { color: lightColors.strong },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: hs(86),
    marginBottom: space.s,
    paddingHorizontal: space.l,
    backgroundColor: lightColors.row,
  },
  headerText: { ...text.body, color: lightColors.text },
});
