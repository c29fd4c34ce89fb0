import { Image, StyleSheet, Text, View } from 'react-native';
import { getContestNoDataImage } from '@/foundation/appUtils';
import { bulkEditUserContests } from '@/service/endpoints/userContests';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useSubmit } from '@/shell/screen/useSubmit';
import { FadeIn } from '@/ui/kit/appearing/FadeIn';
import { Button } from '@/ui/kit/buttons/Button';
import { SubmitFooter } from '@/ui/kit/buttons/SubmitFooter';
import { NoData, NoDataTheme } from '@/ui/kit/feedback/NoData';
import { RetryView } from '@/ui/kit/feedback/RetryView';
import { ExListView, ExListViewMode } from '@/ui/kit/list/ExListView';
import { icons } from '@/ui/kit/registries/icons';
import { colors, fonts, space } from '@/ui/kit/theme';
import { toLineupPositions } from '../builder/slots';
import { LineupRow } from './LineupRow';
import { changedByLineupEdit } from './lineupEdits';
import { useSavedLineups } from './useSavedLineups';

/** Shows which lineups an edited one is about to replace, in every contest of its slate. */
export function ReplaceLineup(props: ScreenProps<'Lobby.ReplaceLineup'>) {
  const { gamesGroupingId, sportsId, source, navigator, onSuccess, onFailure } = props;
  const { status, load, rows, hasProjectedPoints } = useSavedLineups(
    gamesGroupingId,
    source?.lineupId,
  );
  const { send, isBusy: isReplacing } = useSubmit(bulkEditUserContests, {
    changes: changedByLineupEdit({ gamesGroupingId }, gamesGroupingId),
    onWritten: onSuccess,
    onDone: () => navigator.pop(),
    onFailed: onFailure,
  });
  const hasArrived = status === 'success';

  const replace = () => {
    if (!source?.lineupId) return;
    const lineupPositions = toLineupPositions(source.lineup ?? [], { withMatch: false });
    send({
      lineupId: source.lineupId,
      data: { lineupPositions, overrideAllSameGroupContest: true },
    });
  };

  return (
    <View style={styles.page}>
      {source ? (
        <LineupRow
          onBand
          hideSelector
          data={source}
          hasProjectedPoints={source.hasProjectedPoints}
          style={styles.band}
        />
      ) : null}
      <View style={styles.page}>
        {status === 'failure' ? <RetryView ground="light" onRetry={load} /> : null}
        {hasArrived && rows.length === 0 ? (
          <NoData
            theme={NoDataTheme.Light}
            imageSource={getContestNoDataImage(sportsId)}
            text="暂无其它阵容"
          />
        ) : null}
        {hasArrived && rows.length > 0 ? (
          <FadeIn duration={600} style={styles.page}>
            <View style={styles.notice}>
              <Image source={icons.exchange} resizeMode="contain" style={styles.exchange} />
              <Text style={styles.noticeText}>
                以下将<Text style={styles.all}>全部替换</Text>成上方阵容
              </Text>
            </View>
            <ExListView
              mode={ExListViewMode.Local}
              ground="light"
              refreshable={false}
              dataSource={rows}
              keyExtractor={row => String(row.lineupId)}
              renderItem={({ item }) => (
                <LineupRow isSelected data={item} hasProjectedPoints={hasProjectedPoints} />
              )}
              initialNumToRender={4}
            />
          </FadeIn>
        ) : null}
      </View>
      <Text style={styles.count}>
        已选{'  '}
        <Text style={styles.number}>{rows.length + 1}</Text>
        {'  '}组阵容
      </Text>
      <SubmitFooter>
        <Button disabled={isReplacing || !source || !hasArrived} onPress={replace}>
          一键替换
        </Button>
      </SubmitFooter>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.light.card },
  band: { backgroundColor: colors.action },
  notice: {
    flexDirection: 'row',
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    backgroundColor: colors.light.ground,
  },
  exchange: { width: 14, height: 14, tintColor: colors.action },
  noticeText: { ...fonts.regular, fontSize: 13, lineHeight: 18, color: colors.light.text },
  all: { color: colors.action },
  count: {
    ...fonts.regular,
    paddingTop: space.m,
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'center',
    color: colors.light.quiet,
  },
  number: { ...fonts.numberBold, fontSize: 16, color: colors.light.text },
});
