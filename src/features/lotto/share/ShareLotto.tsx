import { memo, type Ref } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { width } from '@/foundation/constants';
import type { LottoDto } from '@/foundation/records';
import { SharePictureFooter } from '@/shell/sharing/SharePictureFooter';
import { icons } from '@/ui/kit/registries/icons';
import { colors, space } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { lottoText } from '../look';
import { checkWinLotto, getBestLineup, isAwaitingResults, isCompleted } from '../period';
import { LottoBackground } from '../widgets/LottoBackground';
import { NbaPlayersPanel } from '../widgets/NbaPlayersPanel';
import { largePosition, NbaPositionsPanel } from '../widgets/NbaPositionsPanel';
import { PoolSummary } from '../widgets/PoolSummary';
import { ResultsHeading } from '../widgets/ResultsHeading';
import { SalaryFantasyBar } from '../widgets/SalaryFantasyBar';
import { YouWinInfoBar } from '../widgets/YouWinInfoBar';

type Props = { lotto?: LottoDto; userId?: number; ref?: Ref<View> };

/** The picture that is shared. It stays mounted off-screen, so its images load before a snapshot. */
export const ShareLotto = memo(function ShareLotto({ lotto = {}, userId, ref }: Props) {
  const isUpcoming = isAwaitingResults(lotto);
  const hasResults = isCompleted(lotto);
  return (
    <View ref={ref} collapsable={false} aria-hidden pointerEvents="none" style={styles.frame}>
      <LottoBackground showLogoBg={isUpcoming} />
      {isUpcoming ? renderUpcoming(lotto) : null}
      {hasResults ? renderResults(lotto, userId) : null}
      {isUpcoming || hasResults ? <SharePictureFooter labelColor={colors.hues.shareLabel} /> : null}
    </View>
  );
});

const renderUpcoming = (lotto: LottoDto) => (
  <>
    <Image source={icons.lobby.lotto['lotto-share-logo']} style={styles.logo} />
    <PoolSummary lotto={lotto} style={styles.pool} />
    <NbaPositionsPanel playerStyle={largePosition} />
  </>
);

function renderResults(lotto: LottoDto, userId?: number) {
  const payout = checkWinLotto(lotto, userId);
  const { players, sums } = getBestLineup(lotto);
  return (
    <>
      <ResultsHeading lotto={lotto} captionStyle={lottoText.small} />
      <YouWinInfoBar
        lotto={lotto}
        win={!!payout}
        prize={payout?.awardedPoints}
        rewardType={payout?.rewardType?.id}
      />
      <SalaryFantasyBar {...sums} />
      <NbaPlayersPanel mode="grid" players={players} style={styles.players} />
    </>
  );
}

const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    top: 0,
    left: 1000,
    width,
    paddingTop: ws(146),
    paddingBottom: 25,
    backgroundColor: colors.dark.card,
  },
  logo: { alignSelf: 'center', width: ws(560), height: ws(397) },
  pool: { marginBottom: space.l },
  players: { height: ws(670) },
});
