import {
  selectBoostDisplayOddsFromBetKey,
  selectSelectedBoostRewardFromBetKey,
} from '#/rewards/model/betRewardSelectors';
import type { BetKey } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import {
  getIsPricingFromBetKey,
  getOddsChangeFromBetKey,
  getPriceFromBetKey,
} from '../model/selectors/betKeySelectors';
import { BetSlipOddsComponent } from './BetSlipOddsComponent';

/** The price of a bet on several selections; hidden while it is worked out anew. */
export const BetOdds = ({ betKey }: { betKey: BetKey }) => (
  <BetSlipOddsComponent
    price={useStateSelector(getPriceFromBetKey(betKey))}
    oddsChange={useStateSelector(getOddsChangeFromBetKey(betKey))}
    showData={!useStateSelector(getIsPricingFromBetKey(betKey))}
    boostedPrice={useStateSelector(selectBoostDisplayOddsFromBetKey(betKey))}
    liveProfitBoosted={useStateSelector(selectSelectedBoostRewardFromBetKey(betKey))?.type === 'LIVE_PROFIT_BOOST'}
  />
);
