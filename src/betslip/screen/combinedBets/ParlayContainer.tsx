/*
 * Shows the parlay of all selections with its inputs once it has a price, and a notice in its
 * place until then.
 */
import { useStateSelector } from '#/store/useStateSelector';
import { UncombinableBet } from '../../betCell/UncombinableBet';
import { PARLAY_BET_KEY } from '../../model/entries/betKeys';
import { CombinedBetCell } from './CombinedBetCell';
import { useLogModuleViewed } from './useLogModuleViewed';

/** The parlay of all selections, or why there is none. */
export function ParlayContainer() {
  // Stands before the choice below, so the view is logged with or without a price.
  useLogModuleViewed('normal_parlay');
  const isPriced = useStateSelector(({ betslip }) => betslip.parlay.betWithOdds !== undefined);
  return isPriced ? <CombinedBetCell betKey={PARLAY_BET_KEY} /> : <UncombinableBet variant="parlay" />;
}
