import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { BetCombination } from '../../model/bets/betIds';
import { obpActions } from '../../model/obpSlice';
import { getBetStateKeyFromBetCombination } from '../../model/selectors/betslipSelectors';
import { findAppliedOffer } from '../../model/bets/betTerms';
import { BetslipOdds } from '../../odds/BetslipOdds';
import { getOddsDisplay, getWholeOdds } from '../../odds/getOddsDisplay';

/** The price of a bet, with what a boost makes of it. That it has moved is told until the customer has seen it. */
export function BetPrice({ bet }: { bet: BetCombination }) {
  const dispatch = useStoreDispatch();
  const betKey = useStateSelector((state) => getBetStateKeyFromBetCombination(state, bet));
  const displayType = useStateSelector(getCurrentDisplayOddsType);
  const areBoostsEnabled = useFeatureFlag(Flag.SPRAVEN_PROFIT_BOOST_SGP_2_112) === true;
  const boost = areBoostsEnabled ? findAppliedOffer(bet) : undefined;
  return (
    <BetslipOdds
      oddsDisplayValue={getOddsDisplay(bet, displayType)}
      oddsChange={bet.oddsChange}
      clearOddsChange={() => betKey && dispatch(obpActions.clearBetCombinationOddsChange({ betKey }))}
      boostedOddsDisplayValue={boost && getWholeOdds(boost.edgePrice, displayType)}
    />
  );
}
