import { StyleSheet } from 'react-native';
import { getLottoDetail } from '@/service/endpoints/leaderboards';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { space } from '@/ui/kit/theme';
import { PeriodPage } from '../detail/PeriodPage';
import { getBestLineup, isCompleted } from '../period';
import { LottoContainer } from '../widgets/LottoContainer';
import { LottoNavBar } from '../widgets/LottoNavBar';
import { NbaPlayersPanel } from '../widgets/NbaPlayersPanel';
import { largePosition, NbaPositionsPanel } from '../widgets/NbaPositionsPanel';
import { SalaryFantasyBar } from '../widgets/SalaryFantasyBar';

const expand = 'participated,lotto_prize_payout,optimal_user_lineup';

/** The best lineup of an earlier period. */
export function LottoHistoryDetail({ id, navigator }: ScreenProps<'Lobby.LottoHistoryDetail'>) {
  const period = useRequest(getLottoDetail, { id, expand });
  const best = period.data && isCompleted(period.data) ? getBestLineup(period.data) : undefined;
  return (
    <LottoContainer>
      <LottoNavBar navigator={navigator} title="NBA6人－全部最佳阵容" />
      <PeriodPage period={period}>
        <SalaryFantasyBar {...best?.sums} />
        {best ? (
          <NbaPlayersPanel mode="list" players={best.players} />
        ) : (
          <NbaPositionsPanel style={styles.positions} playerStyle={largePosition} />
        )}
      </PeriodPage>
    </LottoContainer>
  );
}

const styles = StyleSheet.create({ positions: { marginVertical: space.xxl } });
