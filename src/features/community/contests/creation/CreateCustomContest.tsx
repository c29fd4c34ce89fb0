/*
 * Collects the mode, the invited friends and the number of players, then hands them to the next
 * screens as one room. Choosing a mode clears what belonged to the other one. In private mode the
 * friend picker returns its selection through a callback, which also sets the number of players.
 * The sport picker likewise calls back with the sport and its payout data, and only then is the
 * room complete and the match-making screen opened.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomizeType } from '@/foundation/codes/contests';
import type { UserSummaryDto } from '@/foundation/records';
import { broadcastDeeplink, DeepLinkAction } from '@/shell/navigation/deepLinks';
import type { ScreenProps } from '@/shell/navigation/routes';
import { Button } from '@/ui/kit/buttons/Button';
import { SubmitFooter } from '@/ui/kit/buttons/SubmitFooter';
import { useUserChange } from '@/ui/kit/hooks/useUserChange';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { colors, space } from '@/ui/kit/theme';
import { CustomContestType } from '../CustomContestType';
import { InviteSection } from './InviteSection';
import { ModeSelector } from './ModeSelector';
import { ParticipantSection } from './ParticipantSection';
import { toMatchMakeParams } from './roomSetup';

type Props = ScreenProps<'Community.CreateCustomContest'>;

/**
 * A public contest can be set from 2 to 50 players and starts at 10. In a private one the upper
 * end is the number of friends plus the creator.
 */
const PARTICIPANTS = { min: 2, usual: 10, maxInPublic: 50 };
const LOBBY_LINK = `app://${DeepLinkAction.InternalJump}/Community.CustomContestsLobby`;

/** The label and handler of the success screen's left button. */
function exitOf({ backToLobbyOnComplete, jump, navigator }: Props, isPublic: boolean) {
  const to = (leftFooterButtonText: string, onLeftFooterButtonPress: () => void) => ({
    leftFooterButtonText,
    onLeftFooterButtonPress,
  });
  // The caller's wish to return to the lobby comes first, whatever the mode. Otherwise the mode
  // decides which list of contests the button leads to.
  if (backToLobbyOnComplete) return to('返回大厅', () => jump('Lobby'));
  if (isPublic) return to('前往我的赛事', () => jump('MyContests'));
  return to('前往好友赛事', () => broadcastDeeplink(navigator, LOBBY_LINK));
}

/**
 * The first step of creating a contest: public or private, and the minimum number of players.
 * League, slate, prizes and lineup follow on screens that are pushed over this one.
 */
export function CreateCustomContest(props: Props) {
  // Without an initial type no mode is chosen, so the next button stays disabled until the user
  // picks one.
  const { initialType = CustomContestType.None, jump, navigator } = props;
  const [customContestType, setCustomContestType] = useState<CustomContestType>(initialType);
  const [participants, setParticipants] = useState(PARTICIPANTS.usual);
  const [selectedFriends, setSelectedFriends] = useState<UserSummaryDto[]>([]);
  const isPublic = customContestType === CustomContestType.Public;
  const isPrivate = customContestType === CustomContestType.Private;
  // The screens over this one hold the invited friends too.
  useUserChange(() => {
    // Going back to the root removes those screens as well, so the former user's friends aren't
    // carried over.
    if (isPrivate) navigator.popToRoot();
  });
  // A private contest needs at least one friend. This also decides whether the player count is
  // shown.
  const hasPlayers = isPublic || (isPrivate && selectedFriends.length > 0);

  const onSwitchContestType = (type: CustomContestType) => {
    setCustomContestType(type);
    // Runs even if the same mode is chosen again. The count is reset only for public contests, as
    // the friend picker sets it for private ones.
    setSelectedFriends([]);
    if (type === CustomContestType.Public) setParticipants(PARTICIPANTS.usual);
  };
  const onInviteButtonPress = () =>
    jump('Community.PickFriends', {
      selectedFriends,
      onSuccessCallback: friends => {
        setSelectedFriends(friends);
        // The creator plays too: two friends make 3, which is also the maximum then. Confirming an
        // empty selection gives 1, but the count is then hidden and the next button disabled.
        setParticipants(friends.length + 1);
      },
    });
  const onPickSportPress = () =>
    jump('Community.PickSport', {
      // Uses the players and friends as they were when the next button was pressed.
      onSetupRoomPress: (sportsId, supportedPayoutRewardTypes, percentages) => {
        // Selects the payout percentage too, which may differ between public and private contests
        // of one sport. If there is none, it is 0.
        const customizeType = isPublic ? CustomizeType.CustomPublic : CustomizeType.CustomPrivate;
        const room = {
          sportsId,
          participants,
          invitedUserIds: selectedFriends.flatMap(({ id }) => id ?? []),
          payoutPercentage: percentages?.[customizeType] ?? 0,
          supportedPayoutRewardTypes,
          exit: exitOf(props, isPublic),
        };
        jump('Lobby.MatchMake', toMatchMakeParams(room, jump));
      },
    });

  return (
    <View style={styles.page}>
      <ScrollPage contentContainerStyle={styles.content}>
        <ModeSelector selected={customContestType} onSelect={onSwitchContestType} />
        {isPrivate ? (
          <InviteSection friends={selectedFriends} onPress={onInviteButtonPress} />
        ) : null}
        {hasPlayers ? (
          <ParticipantSection
            count={participants}
            min={PARTICIPANTS.min}
            max={isPublic ? PARTICIPANTS.maxInPublic : selectedFriends.length + 1}
            onChange={setParticipants}
          />
        ) : null}
      </ScrollPage>
      <SubmitFooter>
        <Button disabled={!hasPlayers} onPress={onPickSportPress}>
          下一步
        </Button>
      </SubmitFooter>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.light.ground },
  content: { gap: space.m, padding: space.m },
});
