/*
 * Loads a summary of friend contests and shows it as a card: a pressable header with the inviters'
 * avatars and the count, then one row per contest. The total count also feeds useInviteMark, which
 * tells whether to mark it as new. Pressing the header removes that mark and then goes to the full
 * list through the sign-in gate.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { getCustomContestsSummary } from '@/service/endpoints/community';
import type { Jump } from '@/shell/navigation/routes';
import { useRequest } from '@/shell/screen/useRequest';
import { useSignInGate } from '@/shell/screen/useSignInGate';
import { getThreePeopleIcon } from '@/ui/icons/rooms';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { keyById } from '@/ui/kit/list/keyById';
import { Icon } from '@/ui/kit/pictures/Icon';
import { colors, fonts, radius, space, text } from '@/ui/kit/theme';
import { CountPill } from '../CountPill';
import { AvatarStack } from './AvatarStack';
import { CustomContestRow } from './card/CustomContestRow';
import { useInviteMark } from './useInviteMark';

/**
 * The header uses the single characters as React keys, so no character may occur twice.
 */
const TITLE = '好友赛事';

/** The newest friend contests on the community's home. The header opens the full list. */
export function FriendContestsCard({ jump }: { jump: Jump }) {
  const { data } = useRequest(
    getCustomContestsSummary,
    { expand: 'prize_payout' },
    { reloadOnAppear: true },
  );
  // Until the response arrives the count is 0 and the card is just its header.
  const { totalCount = 0, summaryUsers = [], contests = [] } = data ?? {};
  // Receives 0 first and the loaded count later. That first step up from 0 isn't marked as new,
  // but a later rise, such as from 2 to 3, is.
  const { hasInviteRedDot, markAsSeen } = useInviteMark(totalCount);
  const signInFirst = useSignInGate();

  // The mark is removed before the gate runs, so it goes away even if the user doesn't get as far
  // as the list.
  const openLobby = () => {
    markAsSeen();
    signInFirst(() => jump('Community.CustomContestsLobby'));
  };
  // Parts that don't apply are false and get filtered out. Three contests with a new invitation
  // are read as "好友赛事，3场，有新的邀请", and no contests as the title alone.
  const label = [TITLE, totalCount > 0 && `${totalCount}场`, hasInviteRedDot && '有新的邀请'];
  return (
    <View style={styles.card}>
      <Touchable
        aria-label={label.filter(Boolean).join('，')}
        style={styles.header}
        onPress={openLobby}
      >
        {getThreePeopleIcon(60, 59)}
        <Text style={styles.title}>
          {[...TITLE].map((character, index) => (
            <Fragment key={character}>
              {index > 0 ? <Text style={styles.slash}>／</Text> : null}
              {character}
            </Fragment>
          ))}
        </Text>
        <AvatarStack users={summaryUsers} />
        <CountPill count={totalCount} isNew={hasInviteRedDot} />
        <Icon name="chevron-right" size={14} color={colors.disabled} />
      </Touchable>
      {contests.map((contest, index) => (
        <View key={keyById(contest, index)} style={styles.contest}>
          <CustomContestRow contest={contest} jump={jump} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 10,
    marginTop: 5,
    borderRadius: radius.l,
    overflow: 'hidden',
    backgroundColor: colors.light.card,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: space.s, paddingRight: space.m },
  title: { ...text.heading, ...fonts.semibold, color: colors.light.text },
  slash: { ...fonts.regular, fontSize: 9, color: colors.light.quiet },
  contest: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.light.line },
});
