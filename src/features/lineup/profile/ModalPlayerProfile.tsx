import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { GENERAL_STATUS_BAR_HEIGHT, NAVBAR_HEIGHT, width } from '@/foundation/constants';
import { AnalyticsInstance } from '@/foundation/startup';
import { isModalShown } from '@/platform/navigation';
import { getProfilePlayer } from '@/service/endpoints/contests';
import { showPlayerProfile } from '@/service/state/popupUI';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { Button } from '@/ui/kit/buttons/Button';
import { SubmitFooter } from '@/ui/kit/buttons/SubmitFooter';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { RetryView } from '@/ui/kit/feedback/RetryView';
import { Spinner } from '@/ui/kit/feedback/Spinner';
import { getCurrentTheme } from '@/ui/kit/getCurrentTheme';
import { colors, text } from '@/ui/kit/theme';
import { BasicProfile } from './BasicProfile';
import { MatchData } from './MatchData';
import { PlayerNews } from './PlayerNews';
import { PlayerProfileHeader } from './PlayerProfileHeader';
import { PlayerProfileKeyPerformanceIndicators } from './PlayerProfileKeyPerformanceIndicators';
import { ProfileTabs } from './ProfileTabs';
import { getSelectionLabel } from './selectionLabel';

type Props = ScreenProps<'Modal.PlayerProfileDialog'>;

const expand = 'player_season,player_salary,recent_player_match';

/** The profile of a player or e-sports team: form, past games, news and a pick button. */
export function ModalPlayerProfile(props: Props) {
  const { sportsId = 0, playerUniqueId = '', parentScreenName, onSelectPlayer } = props;
  const hideSalary = props.hideSalary === true;
  const dispatch = useDispatch();
  const isKnown = Boolean(sportsId && playerUniqueId);
  const { data, status, refresh } = useRequest(
    getProfilePlayer,
    isKnown ? { sportsId, playerUniqueId, expand, disableLoadingMask: true } : undefined,
  );
  const player = data?.data;

  // A retry also remounts the lists, whose requests probably failed along with the profile's.
  const [attempt, setAttempt] = useState(0);
  const retry = () => {
    setAttempt(attempt + 1);
    refresh(); // `reload` would repeat a cached response without the player.
  };
  useEffect(() => {
    const from = parentScreenName ? `-from-${parentScreenName}` : '';
    AnalyticsInstance.trackScreenView(`ModalPlayerProfile${from}`);
  }, [parentScreenName]);

  // A link may have pushed the profile like any other screen.
  const close = () =>
    isModalShown('Modal.PlayerProfileDialog')
      ? dispatch(showPlayerProfile({ visible: false }))
      : props.navigator.pop();

  const salary = props.salary || player?.playerSalaries?.[0]?.currentSalary || 0;
  const label =
    typeof onSelectPlayer === 'function'
      ? getSelectionLabel({ sportsId, type: props.type, icon: props.icon, salary, hideSalary })
      : undefined;
  const hasFailed = status === 'failure' || (status === 'success' && !player);

  return (
    <View style={styles.page}>
      <View style={styles.closeBar}>
        <Touchable style={closeButton} onPress={close}>
          <Text style={styles.closeLabel}>关闭</Text>
        </Touchable>
      </View>
      {player ? (
        <View>
          <PlayerProfileHeader
            sportsId={sportsId}
            profilePlayer={player}
            hideSalary={hideSalary}
            salary={salary}
          />
          <View style={styles.separator} />
          <PlayerProfileKeyPerformanceIndicators sportsId={sportsId} profilePlayer={player} />
        </View>
      ) : isKnown ? (
        <View style={styles.waiting}>
          {hasFailed ? (
            <RetryView ground="light" style={styles.retry} onRetry={retry} />
          ) : (
            <Spinner />
          )}
        </View>
      ) : null}
      {isKnown ? (
        <ProfileTabs
          tabs={[
            {
              label: '比赛数据',
              render: () => (
                <MatchData
                  key={attempt}
                  sportsId={sportsId}
                  playerUniqueId={playerUniqueId}
                  opponentTeamUniqueId={props.opponentTeamUniqueId}
                />
              ),
            },
            {
              label: '基本资料',
              render: () => (player ? <BasicProfile sportsId={sportsId} player={player} /> : null),
            },
            {
              label: '相关新闻',
              render: () => (
                <PlayerNews key={attempt} sportsId={sportsId} playerUniqueId={playerUniqueId} />
              ),
            },
          ]}
        />
      ) : null}
      {label ? (
        <SubmitFooter>
          <Button onPress={() => onSelectPlayer?.()}>{label}</Button>
        </SubmitFooter>
      ) : null}
    </View>
  );
}

// Without `flex` the button is only as wide as its label, so the rest of the bar isn't pressable.
const { flex: _, ...closeButton } = getCurrentTheme().rightButtonStyle;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  closeBar: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    height: NAVBAR_HEIGHT,
    paddingTop: GENERAL_STATUS_BAR_HEIGHT,
  },
  closeLabel: { ...text.body, color: colors.light.text },
  separator: { height: 2, borderBottomWidth: 1, borderBottomColor: colors.lines.faint },
  waiting: { width, height: 188, alignItems: 'center', justifyContent: 'center' },
  retry: { padding: 0 },
});
