import { BetStateId } from '#/store/maths/betInput';

/** What the head of a bet says it is. */
export type BetCellVariant = 'parlay' | 'sgp' | 'sgp_with_leg_count' | 'sgp_conflict' | 'sgp_plus';

/** Kinds without an entry are drawn as a parlay. */
export const parlayCellVariant: { [Kind in BetStateId]?: BetCellVariant } = {
  [BetStateId.PARLAY]: 'parlay',
  [BetStateId.SAME_GAME]: 'sgp',
  [BetStateId.SAME_GAME_MULTIPLE]: 'sgp_plus',
};
