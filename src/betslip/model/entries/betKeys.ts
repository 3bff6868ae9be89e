import { type BetKey, BetStateId } from '#/store/maths/betInput';

export const PARLAY_BET_KEY = { id: BetStateId.PARLAY } as const satisfies BetKey;
export const SGP_MULTI_BET_KEY = { id: BetStateId.SAME_GAME_MULTIPLE } as const satisfies BetKey;
