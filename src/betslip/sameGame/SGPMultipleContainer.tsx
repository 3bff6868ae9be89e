import { useStateSelector } from '#/store/useStateSelector';
import { UncombinableBet } from '../betCell/UncombinableBet';
import { SGP_MULTI_BET_KEY } from '../model/entries/betKeys';
import { CombinedBetCell } from '../screen/combinedBets/CombinedBetCell';
import { useLogModuleViewed } from '../screen/combinedBets/useLogModuleViewed';

/** The bet on same game parlays and other selections together, or that they can't be combined. */
export function SGPMultipleContainer() {
  useLogModuleViewed('sgp_plus');
  const isPriced = useStateSelector(({ betslip }) => betslip.sameGameMultiples.betWithOdds !== undefined);
  return isPriced ? <CombinedBetCell betKey={SGP_MULTI_BET_KEY} /> : <UncombinableBet variant="sgp_plus" />;
}
