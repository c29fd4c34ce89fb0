import { Image, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import {
  containsInjuredPlayer,
  generateContestName,
  isUserDefinedContest,
} from '@/foundation/contestRules';
import type { UserContestDto } from '@/foundation/records';
import type { ContestGroup } from '@/foundation/shareTexts';
import { showShareWebAppLink } from '@/service/state/popupUI';
import { toContestShare } from '@/shell/sharing/contestShare';
import { injuredIcon } from '@/ui/icons/contests';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { TreeView } from '@/ui/kit/list/TreeView';
import { icons } from '@/ui/kit/registries/icons';
import { colors, TOUCH_TARGET } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { ContestTab } from './ContestTab';
import { cardStyles } from './cardStyles';
import { PendingTab } from './PendingTab';
import { CONTEST_TAB_HEIGHT, keyOfEntry, type RowContext, SMALL_LINEUP_HEIGHT } from './rowContext';
import { SmallLineupRow } from './SmallLineupRow';
import { UnfoldButton, useUnfolding } from './Unfolding';

export const keyOfContestGroup = (group: ContestGroup) =>
  `contest-${group.contestId ?? group.userDefinedContestGroupingId}`;

type Props = { group: ContestGroup; context: RowContext };

/** A contest's card, which expands to the lineups that the user has entered in it. */
export function ContestGroupRow({ group, context }: Props) {
  const { contestKeyItem, contestArray } = group;
  const dispatch = useDispatch();
  const { tree, isOpen, wasOpen, toggle } = useUnfolding(keyOfContestGroup(group), context);
  const isPending = isUserDefinedContest(contestKeyItem);
  const Header = isPending ? PendingTab : ContestTab;
  const edit = ({ id: userContestId = 0, contest }: UserContestDto) => {
    const params = { userContestId, inEditMode: true, isBulkEdit: true };
    if (isPending) {
      context.jump('MyContests.EditUserDefinedUserContest', { ...params, title: '阵容详情' });
      return;
    }
    const title = generateContestName(contest);
    context.jump('MyContests.EditUserContest', { ...params, title, isLateSwapEdit: false });
  };
  const share = () => {
    const { contest = {} } = contestKeyItem;
    const request = toContestShare(contest, generateContestName(contest));
    dispatch(showShareWebAppLink({ ...request, theme: 'dark' }));
  };
  return (
    <View style={cardStyles.card}>
      <View style={styles.header}>
        <Header isHeader entry={contestKeyItem} context={context} />
        {!isOpen && contestArray.some(containsInjuredPlayer) ? (
          <View accessible aria-label="阵容中有伤病球员" style={styles.injured}>
            {injuredIcon()}
          </View>
        ) : null}
        <View style={[cardStyles.buttons, styles.buttons]}>
          {isPending ? (
            <View />
          ) : (
            <Touchable aria-label="分享竞赛" style={styles.share} onPress={share}>
              <Image source={icons.navbar.share} style={styles.shareIcon} />
            </Touchable>
          )}
          <UnfoldButton isOpen={isOpen} onToggle={toggle} />
        </View>
      </View>
      <TreeView ref={tree} hideLine expand={isOpen} style={cardStyles.unfolded}>
        {wasOpen
          ? contestArray.map(entry => (
              <SmallLineupRow
                key={keyOfEntry(entry)}
                entry={entry}
                onEdit={() => edit(entry)}
                style={styles.lineup}
              />
            ))
          : null}
      </TreeView>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { height: CONTEST_TAB_HEIGHT },
  buttons: { position: 'absolute', top: 0, right: 0, bottom: 0 },
  share: {
    width: TOUCH_TARGET,
    height: TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
  shareIcon: { width: 18, height: 18, resizeMode: 'contain', tintColor: colors.dark.quiet },
  injured: { position: 'absolute', left: ws(650) - 26, bottom: 12 },
  lineup: { height: SMALL_LINEUP_HEIGHT },
});
