/** `toFixed` removes the binary error that would turn 20 × 1.15 into 22.9. */
const tenthsOf = (amount: number): number => Number((amount * 10).toFixed(6));

/** Rounds a share of a pool down to one decimal, so that all shares together never exceed it. */
export const toReward = (amount: number): number => Math.floor(tenthsOf(amount)) / 10;

/**
 * The prizes of the first ranks, from their percentages of the pool. They are rounded half up, as
 * in the app, but the last ones get no more than is left.
 */
export function splitPool(pool: number, percentages: readonly number[]): number[] {
  let left = Math.floor(tenthsOf(pool));
  return percentages.map(percentage => {
    const prize = Math.min(Math.round(tenthsOf((pool * percentage) / 100)), left);
    left -= prize;
    return prize / 10;
  });
}

/** What each place of a ranking wins. Places with equal scores share their prizes equally. */
export function sharePrizes(scores: readonly number[], prizes: readonly number[]): number[] {
  const shares: number[] = [];
  while (shares.length < scores.length) {
    const start = shares.length;
    let end = start + 1;
    while (scores[end] === scores[start]) end++;
    const shared = prizes.slice(start, end).reduce((sum, prize) => sum + prize, 0);
    shares.push(...Array<number>(end - start).fill(toReward(shared / (end - start))));
  }
  return shares;
}
