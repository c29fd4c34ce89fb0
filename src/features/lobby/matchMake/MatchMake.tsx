import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ContestType, UserDefinedContestType } from '@/foundation/codes/contests';
import { createMatchMakeContestName, toMatchContest } from '@/foundation/contestRules';
import { AnalyticsInstance } from '@/foundation/startup';
import { fullDialogId } from '@/shell/modals/modalTypes';
import { NavRightButton } from '@/shell/navigation/NavRightButton';
import { NavBar } from '@/shell/navigation/navBars';
import type { ScreenProps } from '@/shell/navigation/routes';
import { Button } from '@/ui/kit/buttons/Button';
import { SubmitFooter } from '@/ui/kit/buttons/SubmitFooter';
import { ContestUIUtils } from '@/ui/kit/contest/ContestUIUtils';
import { TimeCounter } from '@/ui/kit/contest/labels/TimeCounter';
import { RetryView } from '@/ui/kit/feedback/RetryView';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';
import { ImageBackground } from '@/ui/kit/pictures/ImageBackground';
import { colors } from '@/ui/kit/theme';
import { hs, onPhone } from '@/ui/kit/units';
import { ReuseButton } from '../contestInfo/ReuseButton';
import { ModalContestRule } from '../contestRule/ModalContestRule';
import { ContestGroupPicker } from './ContestGroupPicker';
import { TicketWarning } from './TicketWarning';
import { useMatchOffers } from './useMatchOffers';
import { WagerPicker } from './WagerPicker';

const modalType = 'matchMake';

/**
 * Sets up a head-to-head match: a slate, a wager, then a lineup. Custom contest creation reuses
 * this screen to pick a slate, and overrides the rest through route parameters.
 */
export function MatchMake(props: ScreenProps<'Lobby.MatchMake'>) {
  const { sportsId, navigator, jump, toggleModal } = props;
  const { groupings, templates, retry } = useMatchOffers(sportsId, props.isHeadToHead);
  const [slateId, setSlateId] = useState<number>();
  const [wagerIndex, setWagerIndex] = useState(0);

  const slates = groupings?.gamesGroupings;
  const slate =
    slates?.length === 1 ? slates[0] : slates?.find(one => one.gamesGroupingId === slateId);
  const lineupTemplate = groupings?.lineupTemplates?.[slate?.lineupTemplateId ?? ''];
  const wager = templates?.list?.[wagerIndex];
  const title =
    createMatchMakeContestName(
      wager?.type?.id,
      wager?.amount ?? 0,
      wager?.rewardType?.name ?? '',
    ) ?? '';

  const createLineup = useStableCallback(() => {
    if (!lineupTemplate || !slate || !wager) return;
    if (props.onSubmitLineup) return props.onSubmitLineup(title, lineupTemplate, slate, wager);
    jump('Lobby.MatchMakeSetLineup', {
      title,
      contestName: title,
      selectedLineupTemplate: lineupTemplate,
      selectedContestGroup: slate,
      selectedContestTemplate: wager,
    });
    AnalyticsInstance.trackEvent('MatchMake', 'onSubmit-navToSetLineup');
  });
  const reuseLineup = () => {
    if (!slate?.gamesGroupingId || !wager) return;
    const { gamesGroupingId } = slate;
    const contest = toMatchContest(sportsId, slate, wager);
    if (props.onReuseLineup) {
      return props.onReuseLineup(gamesGroupingId, title, contest, createLineup);
    }
    jump('Lobby.ReuseLineup', { gamesGroupingId, title, contest, onSetLineupPress: createLineup });
    AnalyticsInstance.trackEvent('MatchMake', 'onSubmit-navToReuseLineup');
  };

  const renderWager = () => {
    if (retry) return <RetryView ground="light" onRetry={retry} />;
    if (props.renderWager) return props.renderWager();
    if (!templates || !groupings) return null;
    return (
      <WagerPicker
        showNoData={!slates?.length || !templates.list?.length}
        items={templates.list ?? []}
        contestTotalCount={templates.pendingGroupCounts?.[slate?.gamesGroupingId ?? ''] ?? 0}
        selectedIndex={wagerIndex}
        onSelectItem={setWagerIndex}
      >
        <TicketWarning entryFee={wager?.entryFee} />
      </WagerPicker>
    );
  };

  const isComplete = !!slate && !!wager;
  return (
    <View style={styles.page}>
      <ImageBackground source={ContestUIUtils.getContestInfoBg(sportsId)} style={styles.header}>
        <NavBar
          navigator={navigator}
          style={styles.bar}
          renderMiddleButton={() => (
            <View style={styles.counter}>
              <TimeCounter
                useCardBackground
                comingTime={slate?.startTime}
                numberStyle={styles.figure}
              />
            </View>
          )}
          renderRightButton={() => (
            <NavRightButton
              Type={ModalContestRule.Type}
              onPress={() => toggleModal(fullDialogId(ModalContestRule.Type, modalType))}
            />
          )}
        />
        <ContestGroupPicker
          slates={slates}
          hasReply={!!groupings}
          selected={slate}
          lineupSize={lineupTemplate?.lineupPositions?.length}
          onSelectItem={chosen => setSlateId(chosen.gamesGroupingId)}
        />
      </ImageBackground>
      <View style={styles.wager}>{renderWager()}</View>
      <SubmitFooter>
        <ReuseButton disabled={!isComplete || !slate.userLineupCount} onPress={reuseLineup} />
        <Button
          disabled={!isComplete}
          style={styles.edge}
          disabledStyle={styles.edge}
          onPress={createLineup}
        >
          创建阵容
        </Button>
      </SubmitFooter>
      {props.renderModalContestRule?.(modalType, sportsId) ?? (
        <ModalContestRule
          contestType={ContestType.HeadToHead}
          userDefinedContestType={UserDefinedContestType.HeadToHead}
          subType={modalType}
          sportsId={sportsId}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.light.card },
  header: { minHeight: hs(onPhone(480, 430)), backgroundColor: colors.dark.card },
  bar: { backgroundColor: 'transparent' },
  counter: { height: 34, alignItems: 'center' },
  figure: { color: colors.light.text },
  wager: { flex: 1 },
  // Matches the outlined button's border, so that both buttons get the same width.
  edge: { borderWidth: 1, borderColor: 'transparent' },
});
