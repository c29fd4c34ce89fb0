import { LottoStatus } from '@/foundation/codes/guessGames';
import { getLottoDetail } from '@/service/endpoints/leaderboards';
import { DialogType, fullDialogId } from '@/shell/modals/modalTypes';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { NoData } from '@/ui/kit/feedback/NoData';
import { lottoText } from '../look';
import { getLottoPeriodName, isAwaitingResults, isCompleted } from '../period';
import { LottoSharing } from '../share/LottoSharing';
import { LottoContainer } from '../widgets/LottoContainer';
import { LottoNavBar } from '../widgets/LottoNavBar';
import { PeriodPage } from './PeriodPage';
import { Results } from './Results';
import { Waiting } from './Waiting';

const SUB_TYPE = 'lottoDetail.share';
const expand = 'participated,lotto_prize_payout,lotto_prize_payout-user,optimal_user_lineup';

/** One period's results, or a waiting page until they are published. */
export function LottoDetail({ id, navigator, toggleModal }: ScreenProps<'Lobby.LottoDetail'>) {
  const period = useRequest(getLottoDetail, { id, expand }, { reloadOnReturn: true });
  const lotto = period.data;
  const isWaiting = !!lotto && isAwaitingResults(lotto);
  const hasResults = !!lotto && isCompleted(lotto);

  return (
    <LottoContainer showLogoBg={isWaiting}>
      <LottoNavBar
        navigator={navigator}
        canShare={isWaiting || hasResults}
        onShare={() => toggleModal(fullDialogId(DialogType.Sharing, SUB_TYPE))}
      />
      <PeriodPage period={period}>
        {isWaiting ? <Waiting lotto={lotto} /> : null}
        {hasResults ? <Results lotto={lotto} /> : null}
        {lotto?.status?.id === LottoStatus.Canceled ? (
          <NoData text={`${getLottoPeriodName(lotto)}期已取消`} textStyle={lottoText.heading} />
        ) : null}
      </PeriodPage>
      <LottoSharing lotto={lotto} subType={SUB_TYPE} />
    </LottoContainer>
  );
}
