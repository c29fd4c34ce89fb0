import type { ContestDto, LineupPick, PlayerGameDto } from '@/foundation/records';
import { controlOf } from '../../sandbox/controlClient';
import { people } from '../../sandbox/world/seeds';

type Wanted = {
  /** Players with this injury status are preferred wherever they fit. */
  injury?: string;
};

const NBA = 1;

/** Calls the services as this user, like a second device. */
export async function playerOf(sandboxUrl: string, phone: string = people.demo) {
  const { id_token: own } = await controlOf(sandboxUrl).tokensOf(phone);
  const grant = await fetch(`${sandboxUrl}/auth/api/oauth/token`, {
    method: 'POST',
    headers: { 'content-type': 'application/x-www-form-urlencoded' },
    body: 'grant_type=client_credentials&client_assertion=test',
  });
  const { access_token: shared } = await grant.json();

  async function call<Reply>(
    method: string,
    path: string,
    body?: object,
    token = own,
  ): Promise<Reply> {
    const response = await fetch(`${sandboxUrl}/fantasy/api${path}`, {
      method,
      headers: { 'content-type': 'application/json', authorization: `Bearer ${token}` },
      body: body && JSON.stringify(body),
    });
    const reply = await response.json();
    if (!response.ok) throw new Error(`${method} ${path}: ${reply.message}`);
    return reply;
  }

  /** A GET with the service token, as a guest sends it. */
  const read = <Reply>(path: string) => call<Reply>('GET', path, undefined, shared);

  async function find(name: string, sportsId = NBA) {
    const contests = await call<ContestDto[]>(
      'GET',
      `/v1/contests/${sportsId}/joinable?customizeTypes=0,2`,
    );
    const contest = contests.find(one => one.name === name);
    if (!contest) throw new Error(`No contest is called ${name}`);
    return call<ContestDto>('GET', `/v0/contests/${contest.id}`);
  }

  /** Picks players of at most average salary, so that the lineup stays under the cap. */
  async function draft(contest: ContestDto, { injury }: Wanted = {}) {
    const { id, sportsId, lineupTemplate, salaryCap = Number.POSITIVE_INFINITY } = contest;
    const places = lineupTemplate?.lineupPositions ?? [];
    const { data } = await read<{ data: PlayerGameDto[] }>(
      `/v0/contests/${sportsId}/${id}/playerGames`,
    );
    const picks: Record<string, LineupPick> = {};
    for (const place of places) {
      const isFree = (player: PlayerGameDto) =>
        (player.salary ?? 0) <= salaryCap / places.length &&
        place.sportsPosition.split('|').includes(player.position ?? '') &&
        !Object.values(picks).some(pick => pick.playerUniqueId === player.playerUniqueId);
      const able = data.filter(isFree);
      const hurt = injury && able.find(({ injuryStatus }) => injuryStatus === injury);
      const { playerUniqueId = '', gameUniqueId } = hurt || able[0];
      picks[place.id] = { lineupPositionId: place.id, playerUniqueId, gameUniqueId };
    }
    return picks;
  }

  return {
    call,
    read,
    find,
    draft,
    enter: (contest: ContestDto, lineupPositions: Record<string, LineupPick>) =>
      call<{ id: number }>('POST', '/v0/userContests', { contestId: contest.id, lineupPositions }),
  };
}
