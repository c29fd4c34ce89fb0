/*
 * Draws a match that still waits for an opponent in the same frame as `ContestTab`, but takes the
 * tags, the body and the details parameters from the entry itself and not from a contest.
 */
import { ContestUIUtils } from '@/ui/kit/contest/ContestUIUtils';
import { renderPendingHeadToHead } from '@/ui/kit/contest/card/headToHeadBlocks';
import { TabFrame, type TabProps, tagLook } from './TabFrame';

/** A head-to-head entry that has no opponent yet. */
export function PendingTab({ entry, isHeader, context, style }: TabProps) {
  const { id = 0, sportsId, type } = entry;
  // The id is the entry's own, whereas `ContestTab` sends the contest's. Both counts are fixed at
  // 0.
  const open = () =>
    context.jump('Lobby.UserDefinedContestInfo', {
      id,
      tbg: ContestUIUtils.getContestInfoBg(sportsId),
      sportsId,
      joinedTimes: 0,
      totalAvailableTimes: 0,
      disableReuseButton: false,
    });
  return (
    <TabFrame
      sportsId={sportsId}
      isHeader={isHeader}
      style={style}
      onPress={open}
      marks={ContestUIUtils.renderTagsBarForUserDefinedContest(
        type?.id,
        null,
        tagLook.tag,
        tagLook.text,
      )}
    >
      {renderPendingHeadToHead(entry, context.signedInUserAvatarUrl, isHeader)}
    </TabFrame>
  );
}
