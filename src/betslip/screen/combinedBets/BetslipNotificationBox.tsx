/*
 * Stacks the bets that all selections can make together: the parlay, then either one same game
 * parlay or the multiple of several, and last the way to other bet types. Selectors decide which
 * of them show, and each bet gets its key or finds its own data.
 */
import { BetStateId } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { UncombinableBet } from '../../betCell/UncombinableBet';
import { PARLAY_BET_KEY } from '../../model/entries/betKeys';
import { getShowParlay } from '../../model/selectors/mainSelectors';
import { getSGPEventIdForConflict } from '../../model/selectors/sgpSelectors';
import { NavigateToBetTypeCell } from '../../otherViews/frame/NavigateToBetTypeCell';
import { SGPContainer } from '../../sameGame/SGPContainer';
import { SGPMultipleContainer } from '../../sameGame/SGPMultipleContainer';
import { getShowSGPContainer, getShowSGPMultiples } from '../sections/shownBets';
import { CombinedBetCell } from './CombinedBetCell';
import { useLogModuleViewed } from './useLogModuleViewed';

/** The parlay of all selections, or why there is none. */
function ParlayContainer() {
  // Logged before the price is looked at, so a parlay that can't be combined counts as viewed too.
  useLogModuleViewed('normal_parlay');
  const isPriced = useStateSelector(({ betslip }) => betslip.parlay.betWithOdds !== undefined);
  return isPriced ? <CombinedBetCell betKey={PARLAY_BET_KEY} /> : <UncombinableBet variant="parlay" />;
}

/** The bets on all selections together, and the way to the other bets that they can make. */
export function BetslipNotificationBox() {
  const hasParlay = useStateSelector(getShowParlay);
  // The same game parlay needs an event and gives way to the multiple, so the two never show
  // together. Its key is the event: another event mounts a new container instead of passing on the
  // old one's state.
  const sgpEventId = useStateSelector(getSGPEventIdForConflict);
  const hasSGP = useStateSelector(getShowSGPContainer);
  const hasSGPMultiple = useStateSelector(getShowSGPMultiples);
  return (
    <>
      {hasParlay && <ParlayContainer />}
      {sgpEventId !== undefined && hasSGP && !hasSGPMultiple && (
        <SGPContainer key={sgpEventId} betKey={{ id: BetStateId.SAME_GAME, eventId: sgpEventId }} />
      )}
      {hasSGPMultiple && <SGPMultipleContainer />}
      <NavigateToBetTypeCell />
    </>
  );
}
