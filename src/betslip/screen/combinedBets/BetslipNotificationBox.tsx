import { BetStateId } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { getShowParlay } from '../../model/selectors/mainSelectors';
import { getSGPEventIdForConflict } from '../../model/selectors/sgpSelectors';
import { getShowSGPContainer, getShowSGPMultiples } from '../sections/shownBets';
import { NavigateToBetTypeCell } from '../../otherViews/frame/NavigateToBetTypeCell';
import { ParlayContainer } from './ParlayContainer';
import { SGPContainer } from '../../sameGame/SGPContainer';
import { SGPMultipleContainer } from '../../sameGame/SGPMultipleContainer';

/** The bets on all selections together, and the way to the other bets that they can make. */
export function BetslipNotificationBox() {
  const hasParlay = useStateSelector(getShowParlay);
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
