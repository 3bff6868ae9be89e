/*
 * Gathers the price of one bet, its latest change and its boost from the store and hands them to
 * the component that draws odds. Each value has its own selector built from the bet key, so the
 * parent passes nothing but the key.
 */
import {
  selectBoostDisplayOddsFromBetKey,
  selectSelectedBoostRewardFromBetKey,
} from '#/rewards/model/betRewardSelectors';
import type { BetKey } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { getOddsChangeFromBetKey, getPriceFromBetKey } from '../../model/selectors/betKeySelectors';
import { BetSlipOddsComponent } from '../selection/BetSlipOddsComponent';

/** The price of a bet on the betslip, with the boost that it has. */
export function BetOdds({ betKey }: { betKey: BetKey }) {
  const price = useStateSelector(getPriceFromBetKey(betKey));
  const oddsChange = useStateSelector(getOddsChangeFromBetKey(betKey));
  const boostedPrice = useStateSelector(selectBoostDisplayOddsFromBetKey(betKey));
  // Compares within the selector, so the component receives a plain boolean; a bet with no
  // selected reward gives false.
  const isLiveBoost = useStateSelector(
    (state) => selectSelectedBoostRewardFromBetKey(betKey)(state)?.type === 'LIVE_PROFIT_BOOST',
  );
  return (
    <BetSlipOddsComponent
      price={price}
      oddsChange={oddsChange}
      boostedPrice={boostedPrice}
      liveProfitBoosted={isLiveBoost}
    />
  );
}
