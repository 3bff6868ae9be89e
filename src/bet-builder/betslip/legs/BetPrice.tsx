import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { getBoostedOdds } from '#/store/maths/displayOdds';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import type { BetCombination } from '../../model/bets/betIds';
import { findAppliedOffer } from '../../model/entries/entryValue';
import { BetslipOdds } from '../../odds/BetslipOdds';
import { getOddsDisplay } from '../../odds/getOddsDisplay';

/** The price of a bet, with which way it has moved and what a boost makes of it. */
export function BetPrice({ bet }: { bet: BetCombination }) {
  const displayType = useStateSelector(getCurrentDisplayOddsType);
  const areBoostsEnabled = useFeatureFlag(Flag.SPRAVEN_PROFIT_BOOST_SGP_2_112) === true;
  const boost = areBoostsEnabled ? findAppliedOffer(bet) : undefined;
  return (
    <BetslipOdds
      oddsDisplayValue={getOddsDisplay(bet, displayType)}
      oddsChange={bet.oddsChange}
      boostedOddsDisplayValue={boost && getBoostedOdds(boost.edgePrice, displayType)}
    />
  );
}
