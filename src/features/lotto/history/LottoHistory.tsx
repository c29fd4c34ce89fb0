import { useCallback } from 'react';
import { StyleSheet, Text } from 'react-native';
import { LineupTemplateIdMap, LottoStatus, SportsIdMap } from '@/foundation/constants';
import type { LottoDto } from '@/foundation/records';
import { getLottosHistory } from '@/service/endpoints/leaderboards';
import type { ScreenProps } from '@/shell/navigation/routes';
import { usePagedRequest } from '@/shell/screen/usePagedRequest';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { ExListView } from '@/ui/kit/list/ExListView';
import { getFixedRowLayout } from '@/ui/kit/list/fixedRows';
import { Icon } from '@/ui/kit/pictures/Icon';
import { colors, space, text } from '@/ui/kit/theme';
import { hs } from '@/ui/kit/units';
import { lightColors } from '../look';
import { getLottoPeriodName } from '../period';

const STARTED_PERIODS = {
  pageSize: 16,
  sportsTypes: [SportsIdMap.NBA],
  lineupTemplateIds: [LineupTemplateIdMap.Nba6Picks],
  statuses: [LottoStatus.Started, LottoStatus.Calculating, LottoStatus.Completed],
  refreshing: true,
};

const ROW_HEIGHT = hs(112) + StyleSheet.hairlineWidth;

const getItemLayout = getFixedRowLayout(ROW_HEIGHT);

export function LottoHistory({ jump }: ScreenProps<'Lobby.LottoHistory'>) {
  const pages = usePagedRequest(getLottosHistory, STARTED_PERIODS, reply => reply.lottos);
  const renderPeriod = useCallback(
    ({ item }: { item: LottoDto }) => {
      const { id } = item;
      const name = `NBA${getLottoPeriodName(item, 'YY.MM.DD')}期最佳`;
      const open = () => id !== undefined && jump('Lobby.LottoHistoryDetail', { id });
      return (
        <Touchable aria-label={name} style={styles.row} onPress={open}>
          <Text style={styles.name}>{name}</Text>
          <Icon name="chevron-right" size={14} color={lightColors.chevron} />
        </Touchable>
      );
    },
    [jump],
  );
  return (
    <ExListView
      {...pages}
      ground="light"
      refreshable={false}
      style={styles.page}
      getItemLayout={getItemLayout}
      renderItem={renderPeriod}
      noDataView={<Text style={styles.empty}>没有数据</Text>}
    />
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: lightColors.ground },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: ROW_HEIGHT,
    paddingHorizontal: space.l,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: lightColors.line,
    backgroundColor: lightColors.row,
  },
  name: { ...text.body, color: lightColors.text },
  empty: { ...text.small, marginTop: 40, color: colors.light.quiet, textAlign: 'center' },
});
