import type { SharedBet } from '#/services/sharedBets/sharedBetsMethods';

export const LEG_COUNT_MAX = 25;
/** That one customer may hold. */
export const GROUP_BUILDS_COUNT_MAX = 50;

const LEG_COUNT_MIN = 3;
const REQUIRED_CONTRIBUTOR_COUNT = 2;

/** What a group build still lacks before it can go on a betslip. */
export function getMissing(sharedBet: SharedBet | undefined) {
  const legs = sharedBet?.legs ?? [];
  // Friends are told apart by their names; who has none doesn't count.
  const names = legs.flatMap(({ contributedBy }) => contributedBy?.displayName ?? []).filter((name) => name.trim());
  return {
    legCount: Math.max(0, LEG_COUNT_MIN - legs.length),
    friendCount: Math.max(0, REQUIRED_CONTRIBUTOR_COUNT - new Set(names).size),
  };
}
