import { useEarlierBets } from '#/betslip/placement/inquiry/useEarlierBets';
import { useObpFastBet } from './betslip/useObpFastBet';
import { choicePlacementFollower } from './placement/sendChoiceBets';
import { useKeepSelectionQuoted } from './quotes/useKeepSelectionQuoted';

/** What the bet builder does whatever page is open. */
export function ObpOrchestration() {
  useObpFastBet();
  useKeepSelectionQuoted();
  useEarlierBets(choicePlacementFollower);
  return null;
}
