/*
 * Lays out one contest: who invited the user and when, the sport with its prizes, and the entry
 * state with the number of players. It turns the record's optional fields into plain values, so
 * the labels below it need few checks of their own. A press on the card opens the contest, and one
 * on the avatar opens its creator's profile. The row is memoised, so it renders again only for a
 * new contest object, a new jump or another user id.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { SportsNameMap } from '@/foundation/codes/sports';
import type { ContestDto } from '@/foundation/records';
import { getSimplifiedNick } from '@/foundation/textWidth';
import { selectUserId } from '@/service/selectors';
import type { Jump } from '@/shell/navigation/routes';
import { ContestUIUtils } from '@/ui/kit/contest/ContestUIUtils';
import { space } from '@/ui/kit/theme';
import { CustomContestCard } from './CustomContestCard';
import { CustomContestEntryFeeLabel } from './CustomContestEntryFeeLabel';
import { CustomContestParticipantsLabel } from './CustomContestParticipantsLabel';
import { InviterLabel } from './InviterLabel';
import { PrizePoolLabel } from './PrizePoolLabel';
import { TitleAndPrizeLabel } from './TitleAndPrizeLabel';

type Props = { contest: ContestDto; jump: Jump };

/** A friend contest: the user's own, or one to which they are invited. */
export const CustomContestRow = memo(function CustomContestRow({ contest, jump }: Props) {
  // The name isn't shown in the row, whose title is the sport's name. It is only passed on to the
  // contest's screen.
  const { id, sportsId, createdBy, createdByUser, name: title = '' } = contest;
  const userId = useSelector(selectUserId);
  // Without the first check, a contest with no creator would count as the user's own whenever the
  // user id is undefined too. An own contest shows no entry fee label, even if the user has
  // entered it, and shows the player count large instead.
  const isMe = createdBy !== undefined && createdBy === userId;
  // Stands after every amount in the row, so the total and the prizes per rank share one unit.
  const prizeUnit = contest.rewardType?.name ?? '金币';

  // Does nothing for a contest without an id, as the target screen is opened by it. The background
  // is chosen by sport here and travels along with the title.
  const open = () => {
    const tbg = ContestUIUtils.getContestInfoBg(sportsId);
    if (id) jump('Lobby.ContestInfo', { id, title, tbg, sportsId });
  };
  return (
    <CustomContestCard onPress={open}>
      <InviterLabel
        avatarUrl={createdByUser?.avatarUrl}
        nick={getSimplifiedNick(createdByUser?.nick)}
        createdTime={contest.createdTime}
        isMe={isMe}
        onAvatarPress={() => createdBy && jump('Setting.UserProfile', { userId: createdBy })}
      />
      <View style={styles.columns}>
        <View style={styles.prizes}>
          <TitleAndPrizeLabel
            title={SportsNameMap[sportsId ?? 0] ?? ''}
            totalPrize={contest.totalPrize ?? 0}
            prizeUnit={prizeUnit}
            icon={ContestUIUtils.getSportsTypeIcon(sportsId)}
          />
          <PrizePoolLabel prizePayouts={contest.prizePayouts ?? []} prizeUnit={prizeUnit} />
        </View>
        <View style={styles.entry}>
          {isMe ? null : (
            <CustomContestEntryFeeLabel
              entryFee={contest.entryFee ?? 0}
              joined={(contest.userEntryCount ?? 0) > 0}
            />
          )}
          <CustomContestParticipantsLabel
            curParticipant={contest.curParticipant ?? 0}
            maxParticipant={contest.maxParticipant ?? 0}
            large={isMe}
          />
        </View>
      </View>
    </CustomContestCard>
  );
});

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  prizes: { flex: 1, gap: space.s },
  entry: { minWidth: 90, alignItems: 'center', gap: space.xs },
});
