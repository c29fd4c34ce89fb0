import { StyleSheet, View } from 'react-native';
import {
  BOTTOM_INSET,
  height,
  LineupTemplateIdMap,
  LottoStatus,
  NAVBAR_HEIGHT,
  SportsIdMap,
} from '@/foundation/constants';
import { getLatestLotto } from '@/service/endpoints/leaderboards';
import { DialogType, fullDialogId } from '@/shell/modals/modalTypes';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { RetryView } from '@/ui/kit/feedback/RetryView';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { space } from '@/ui/kit/theme';
import { getLottoPeriodName, isCompleted } from '../period';
import { LottoSharing } from '../share/LottoSharing';
import { ActionBar } from '../widgets/ActionBar';
import { LottoContainer } from '../widgets/LottoContainer';
import { LottoNavBar } from '../widgets/LottoNavBar';
import { LottoRule } from '../widgets/LottoRule';
import { PoolSummary } from '../widgets/PoolSummary';
import { EntryArea } from './EntryArea';
import { Pitch } from './Pitch';
import { useLottoEntry } from './useLottoEntry';

const SUB_TYPE = 'lotto.share';
const { Nba6Picks } = LineupTemplateIdMap;
const { Initial, Started, Calculating, Completed } = LottoStatus;

/** The response lists the newest period first, so a page of one is the current period. */
const LATEST = {
  sportsTypes: [SportsIdMap.NBA],
  pageNo: 1,
  pageSize: 1,
  lineupTemplateIds: [Nba6Picks],
  statuses: [Initial, Started, Calculating, Completed],
  expand: 'participated,optimal_user_lineup,lotto_prize_payout',
};

/** The current period: its prize pool, the entry button, links to the results, and the rules. */
export function Lotto({ navigator, jump, toggleModal }: ScreenProps<'Lobby.Lotto'>) {
  const { data, status, refresh } = useRequest(getLatestLotto, LATEST, { reloadOnReturn: true });
  const lotto = data?.lottos?.find(({ lineupTemplateId }) => lineupTemplateId === Nba6Picks);
  const id = lotto?.id;
  const { enter, isBusy } = useLottoEntry(id, () =>
    jump('Lobby.ContestList', { sportsId: SportsIdMap.NBA }),
  );
  const isLoaded = !!data && status !== 'refreshing';

  return (
    <LottoContainer showLogoBg>
      <LottoNavBar
        navigator={navigator}
        canShare={!!lotto}
        onShare={() => toggleModal(fullDialogId(DialogType.Sharing, SUB_TYPE))}
      />
      <ScrollPage>
        <View style={styles.period}>
          <Pitch basePrize={isLoaded ? lotto?.basePrize : undefined} />
          {status === 'failure' && !data ? <RetryView onRetry={refresh} /> : null}
          {isLoaded && lotto && id !== undefined ? (
            <>
              <PoolSummary lotto={lotto} style={styles.pool} />
              <EntryArea lotto={lotto} isBusy={isBusy} onEnter={enter} />
              <ActionBar
                info={`${getLottoPeriodName(lotto)}开奖结果`}
                iconName="chevron-right"
                showNewTag={isCompleted(lotto)}
                onPressHandler={() => jump('Lobby.LottoDetail', { id })}
              />
              <ActionBar
                info="全部最佳阵容"
                iconName="chevron-right"
                onPressHandler={() => jump('Lobby.LottoHistory')}
              />
            </>
          ) : null}
        </View>
        <LottoRule basePrize={lotto?.basePrize} entryFeeRatio={lotto?.entryFeeRatio} />
      </ScrollPage>
      <LottoSharing lotto={lotto} subType={SUB_TYPE} />
    </LottoContainer>
  );
}

const styles = StyleSheet.create({
  // This height leaves the rules' heading visible at the bottom, as a hint that the page scrolls.
  period: { minHeight: height - NAVBAR_HEIGHT - BOTTOM_INSET - 2 * space.xxl },
  pool: { marginTop: space.m },
});
