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

interface BetOddsProps {
  betKey: BetKey;
  /** Otherwise the price is hidden while it is worked out anew. */
  isSteady?: boolean;
}

/** The price of a bet on several selections. */
export const BetOdds = ({ betKey, isSteady = false }: BetOddsProps) => (
  <BetSlipOddsComponent
    price={useStateSelector(getPriceFromBetKey(betKey))}
    oddsChange={useStateSelector(getOddsChangeFromBetKey(betKey))}
    showData={!useStateSelector(getIsPricingFromBetKey(betKey)) || isSteady}
    boostedPrice={useStateSelector(selectBoostDisplayOddsFromBetKey(betKey))}
    liveProfitBoosted={useStateSelector(selectSelectedBoostRewardFromBetKey(betKey))?.type === 'LIVE_PROFIT_BOOST'}
  />
);
