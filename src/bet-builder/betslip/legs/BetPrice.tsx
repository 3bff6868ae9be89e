import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import type { BetCombination } from '../../model/bets/betIds';
import { obpActions } from '../../model/obpSlice';
import { getBetStateKeyFromBetCombination, getEntryValueFromBetKey } from '../../model/selectors/betslipSelectors';
import { findAppliedOffer } from '../../model/bets/betTerms';
import { BetslipOdds } from '../../odds/BetslipOdds';
import { getOddsDisplay, getWholeOdds } from '../../odds/getOddsDisplay';

/**
 * The price of a bet, with what a boost makes of it. That it has moved is told until the customer has seen it. With a
 * wager they accept it by a press, however long they wait.
 */
export function BetPrice({ bet }: { bet: BetCombination }) {
  const { store } = useDependencies();
  const betKey = useStateSelector((state) => getBetStateKeyFromBetCombination(state, bet));
  const displayType = useStateSelector(getCurrentDisplayOddsType);
  const areBoostsEnabled = useFeatureFlag(Flag.SPRAVEN_PROFIT_BOOST_SGP_2_112) === true;
  function clearOddsChange() {
    if (!betKey || getEntryValueFromBetKey(store.getState(), betKey)?.WAGER.decimal) return;
    store.dispatch(obpActions.clearBetCombinationOddsChange({ betKey }));
  }
  const boost = areBoostsEnabled ? findAppliedOffer(bet) : undefined;
  return (
    <BetslipOdds
      oddsDisplayValue={getOddsDisplay(bet, displayType)}
      oddsChange={bet.oddsChange}
      clearOddsChange={clearOddsChange}
      boostedOddsDisplayValue={boost && getWholeOdds(boost.edgePrice, displayType)}
    />
  );
}
