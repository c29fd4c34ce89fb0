import { useRef } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { CONTEST_DETAIL_FIELDS } from '@/features/lobby';
import { isPaidInCoins } from '@/foundation/lineupRules';
import type { ContestDto, UserContestDto } from '@/foundation/records';
import { createCustomContest } from '@/service/endpoints/community';
import { getContestDetail } from '@/service/endpoints/contests';
import {
  createUserContests,
  createUserDefinedContests,
  type Entry,
  type EntryReply,
} from '@/service/endpoints/userContests';
import { addContestStartLocalPush } from '@/service/sagaActions';
import { type RootState, selectUserInfo } from '@/service/selectors';
import { wasRefused } from '@/service/tokens';
import { DEFAULT_MODAL_DELAY_MS } from '@/shell/navigation/navDelays';
import type { Jump, OwnEntry } from '@/shell/navigation/routes';
import type { Request } from '@/shell/screen/payment';
import { usePaidRequest } from '@/shell/screen/usePaidRequest';
import { useRequest } from '@/shell/screen/useRequest';
import { changedByEntry } from './entryChanges';
import {
  contestIdOf,
  findAdded,
  hasPicks,
  isAmongFriends,
  isOneAgainstOne,
  readEntries,
} from './entryProof';
import { type Entered, toSuccessParams } from './successParams';

type Setup = OwnEntry & {
  jump: Jump;
  /** An existing contest, or a placeholder for one that the entry creates. */
  contest: ContestDto;
  title?: string;
  joinedTimes?: number;
  gamesGroupingId?: number;
};

type Choice = Entry &
  Pick<Entered, 'lineup'> & {
    /** Set when a saved lineup is reused. A new lineup gets its id from the response. */
    lineupId?: number;
    onPaid?: () => void;
  };

type Kind = {
  request: Request<Entry, EntryReply>;
  /** Whether this request could have created the entry. Used after a lost response. */
  isOfKind: (entry: UserContestDto) => boolean;
  /** The response field that holds the lineup's id. */
  lineupKey: keyof EntryReply;
};

function kindOf({ contest, createContest }: Setup): Kind {
  if (typeof createContest === 'function') {
    const create: typeof createContest = payload => createContest(payload);
    const request = Object.assign(create, { type: createCustomContest.type });
    return { request, isOfKind: isAmongFriends, lineupKey: 'userLineupId' };
  }
  if (contest.isUserDefinedContest) {
    const request = createUserDefinedContests;
    return { request, isOfKind: isOneAgainstOne, lineupKey: 'userLineupId' };
  }
  const isOfKind = (entry: UserContestDto) => contestIdOf(entry) === contest.id;
  return { request: createUserContests, isOfKind, lineupKey: 'id' };
}

/**
 * Enters a public, head-to-head or custom contest, then opens the success screen. Call `enter` once
 * the user has confirmed the cost.
 */
export function useContestEntry(setup: Setup) {
  const { contest, title, gamesGroupingId, jump, transformJumpRouterParams: transform } = setup;
  const { request, isOfKind, lineupKey } = kindOf(setup);
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();

  // The count in the route's parameters is out of date after a sign-in or a lost response.
  const detail = contest.id ? { id: contest.id, expand: CONTEST_DETAIL_FIELDS } : undefined;
  const quiet = { disableLoadingMask: true, disableErrorInfo: true };
  const { data, status, reload } = useRequest(getContestDetail, detail && { ...detail, ...quiet });
  const joinedTimes = data?.userEntryCount ?? contest.userEntryCount ?? setup.joinedTimes;

  const sent = useRef<Choice & { userEntryCount?: number }>(undefined);
  const { send, isBusy, isLocked } = usePaidRequest(request, {
    delayMs: DEFAULT_MODAL_DELAY_MS,
    snapshot: readEntries,
    onLost: async (read, { data: { lineupPositions } }, before) => {
      const isSent = (entry: UserContestDto) => isOfKind(entry) && hasPicks(entry, lineupPositions);
      const entry = findAdded(before, await readEntries(read), isSent);
      return entry && { id: contestIdOf(entry) ?? entry.id, [lineupKey]: entry.userLineupId };
    },
    changes: changedByEntry([contest.id]),
    // Recharging buys tickets, not coins.
    opensRecharge: !isPaidInCoins(contest),
    // A refusal may mean that the contest has filled up or started.
    onRefused: failure => {
      if (wasRefused(failure)) reload();
    },
    doneText: '阵容创建成功!',
    onPaid: () => {
      sent.current?.onPaid?.();
      const { sportsId = 0, startTime } = contest;
      dispatch(addContestStartLocalPush([{ sportsId, startTime }]));
    },
    onDone: reply => {
      const { lineup = [], lineupId = reply[lineupKey], userEntryCount } = sent.current ?? {};
      const params = toSuccessParams({
        contest: { ...contest, userEntryCount },
        user: selectUserInfo(getState()),
        lineup,
        title,
        lineupId,
        gamesGroupingId,
      });
      jump('Lobby.ContestEnterSuccess', transform?.(params, reply) ?? params);
    },
  });

  const enter = (choice: Choice) => {
    sent.current = { ...choice, userEntryCount: joinedTimes };
    send({ data: choice.data });
  };
  return {
    enter,
    isEntering: isBusy || status === 'refreshing',
    /** Whether an entry of this very screen is under way. */
    isPaying: isLocked,
    joinedTimes,
  };
}
