import { BetFeature } from '#/services/documents/implyBets';
import type { ImpliedBet } from '../betslipTypes';

type Combination = Pick<ImpliedBet, 'isSGM' | 'features'>;

/** Selections of one event that are bet on as one. */
export const isSameGameParlay = ({ isSGM }: Combination) => isSGM === true;
/** Same game parlays of several events, possibly with plain selections. */
export const isSGPMultiple = ({ features }: Combination) => features?.includes(BetFeature.SGM_MULTIPLES) === true;
