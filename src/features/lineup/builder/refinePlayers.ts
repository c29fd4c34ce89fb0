import type { SortOrder } from '../players/sorting';
import type { PlayerRecord } from '../players/types';

export type Refinement = {
  /** The team aliases of one game. */
  teams?: readonly string[];
  search?: string;
  sortFieldKey?: string;
  sortOrder?: SortOrder;
};

function getSearchText({ nameZhCn, player }: PlayerRecord): string {
  const { commonNameZhCn, firstName, lastName, firstNameZhCn, lastNameZhCn, displayName } =
    player ?? {};
  return [nameZhCn, commonNameZhCn, firstName, lastName, firstNameZhCn, lastNameZhCn, displayName]
    .map(name => name ?? '')
    .join('-')
    .toLowerCase();
}

function getFigure(record: PlayerRecord, field: string): number {
  switch (field) {
    case 'fantasyPointsPerGame':
      return record.player?.playerSeasons?.[0]?.fantasyPointsPerGame ?? 0;
    case 'projectedFantasyPointsPerGame':
      return record.player?.projectedFantasyPointsPerGame ?? 0;
    default:
      return Number(record[field as 'salary'] ?? 0);
  }
}

/** Filters players by game and name, then sorts them. The sort is stable. */
export function refinePlayers(
  records: readonly PlayerRecord[],
  { teams, search, sortFieldKey, sortOrder }: Refinement,
): readonly PlayerRecord[] {
  let refined = records;
  if (teams) {
    refined = refined.filter(({ teamAlias, player }) =>
      teams.includes(teamAlias || player?.teamAlias || ''),
    );
  }
  if (search) {
    const wanted = search.toLowerCase();
    refined = refined.filter(record => getSearchText(record).includes(wanted));
  }
  if (!sortFieldKey || !sortOrder) return refined;
  const direction = sortOrder === 'ASC' ? 1 : -1;
  return refined
    .map(record => [record, getFigure(record, sortFieldKey)] as const)
    .sort(([, a], [, b]) => direction * (a - b))
    .map(([record]) => record);
}
