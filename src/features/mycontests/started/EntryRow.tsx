import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { SportsIdMap } from '@/foundation/codes/sports';
import { IsSmallPhone } from '@/foundation/constants';
import { generateContestName, getRanking } from '@/foundation/contestRules';
import type { UserContestDto } from '@/foundation/records';
import type { Jump } from '@/shell/navigation/routes';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { ContestUIUtils } from '@/ui/kit/contest/ContestUIUtils';
import { renderContestLabel, renderCreatedByUser } from '@/ui/kit/contest/labels/contestLabels';
import { colors, fonts, space } from '@/ui/kit/theme';
import { onPhone } from '@/ui/kit/units';
import { tagLook } from '../upcoming/TabFrame';

/** The height of a row with its separator. */
export const ROW_LENGTH = 100.5;

export type ItemProps = {
  item: UserContestDto;
  userId?: number;
  signedInUserAvatarUrl?: string | null;
  jump: Jump;
};

type Props = ItemProps & {
  /** The line under the contest's name. */
  details: ReactNode;
  /** Replaces the jump to the entry's screen. */
  onPress?: () => void;
  /** The boxes on the right. */
  children: ReactNode;
};

export const getRankAndScore = (entry: UserContestDto) =>
  [getRanking(entry, IsSmallPhone), entry.fantasyPoint ?? 0] as const;

/** The frame that live and completed rows share: league, tags, name and press handler. */
export function EntryRow({ item, details, onPress, children, ...viewer }: Props) {
  const contest = { ...item.contest, title: generateContestName(item.contest) };
  const { icon, sportsName } = ContestUIUtils.getSportsIconAndName(contest.sportsId);
  const open = () =>
    viewer.jump('MyContests.LiveContest', { id: item.id ?? 0, title: contest.title });
  return (
    <Touchable style={styles.row} onPress={onPress ?? open}>
      <View style={styles.league}>
        {icon ? (
          <Image
            source={icon}
            resizeMode="contain"
            style={contest.sportsId === SportsIdMap.KOG ? styles.wideIcon : styles.icon}
          />
        ) : null}
        <Text numberOfLines={1} style={styles.leagueName}>
          {sportsName}
        </Text>
      </View>
      <View style={styles.middle}>
        {renderCreatedByUser(contest) ??
          ContestUIUtils.renderTagsBar(contest, true, null, tagLook.tag, tagLook.text)}
        {renderContestLabel({
          ...viewer,
          item: { ...item, contest },
          textOverrideStyle: styles.name,
        })}
        <View style={styles.details}>{details}</View>
      </View>
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ROW_LENGTH,
    borderBottomWidth: 0.5,
    borderColor: colors.dark.line,
  },
  league: { width: onPhone(46, 54), alignItems: 'center', gap: space.xs },
  icon: { width: onPhone(19, 21), height: onPhone(17, 18) },
  wideIcon: { width: onPhone(22, 26), height: onPhone(18, 21) },
  leagueName: { ...fonts.semibold, fontSize: 10, color: colors.dark.text },
  middle: { flex: 1, paddingRight: space.xs },
  name: { ...fonts.medium, fontSize: onPhone(11, 13), lineHeight: onPhone(16, 18) },
  details: { flexDirection: 'row', alignItems: 'center', gap: space.xs, marginTop: space.s },
});
