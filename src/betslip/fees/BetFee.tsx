import type { BetKey } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import {
  getFeesFromBetKey,
  getTotalWagerAmountFromBetKey,
  getUsedBonusBetAmountFromBetKey,
} from '../model/selectors/betKeySelectors';
import { BetFeeRow } from './BetFeeRow';

/** What the region charges for the bet that the key names. */
export const BetFee = ({ betKey }: { betKey: BetKey }) => (
  <BetFeeRow
    feeAmount={useStateSelector(getFeesFromBetKey(betKey))}
    totalWagerAmount={useStateSelector(getTotalWagerAmountFromBetKey(betKey))}
    usedBonusBetAmount={useStateSelector(getUsedBonusBetAmountFromBetKey(betKey))}
  />
);
