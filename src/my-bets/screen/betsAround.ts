import type { MyBetDetails } from '#/services/documents/myBetRecords';

const GROUP = 10;

/**
 * The bets that the customer sees, or the first one, with some before and after them: what comes next is current when
 * they get there. It moves on in groups, not with each bet.
 */
export function betsAround(bets: readonly MyBetDetails[], seenBetIds: readonly string[]): MyBetDetails[] {
  const groups = bets.flatMap(({ betId }, index) => (seenBetIds.includes(betId) ? Math.floor(index / GROUP) : []));
  const [first = 0, last = first] = [groups[0], groups.at(-1)];
  return bets.slice(Math.max(0, first - 1) * GROUP, (last + 2) * GROUP);
}
