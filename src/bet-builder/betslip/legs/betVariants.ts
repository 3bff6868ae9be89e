import { BetId } from '../../model/bets/betIds';

/** What the head of a bet says it is. */
export const betVariants = {
  [BetId.OBP_SINGLE]: 'parlay',
  [BetId.OBP_PARLAY]: 'parlay',
  [BetId.OBP_SAME_GAME]: 'sgp_with_leg_count',
  [BetId.OBP_SAME_GAME_MULTI]: 'sgp_plus',
} as const;
