/*
 * Shows the bet of all selections below a handle that opens and closes it. Selectors supply the
 * bet, its key and two conditions, and these decide what stands under the handle: the body, the
 * actions alone, or nothing. The handle reports taps through the toggle, and the expander hook
 * holds the open state. Deletion ends in the clearing function, which empties the selections in
 * the store.
 */
import { OBP_SOURCE } from '#/analytics/bets';
import { AnimatedDeletionWrapper } from '#/betslip/deletion/AnimatedDeletionWrapper';
import { useFastBetExpander } from '#/betslip/fastBet/useFastBetExpander';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { announce } from '#/design-system/accessibility/announce';
import { Column } from '#/design-system/sportsbook/layout/Column';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { logRemoveAllSelectionsThunk } from '../analytics/selectionEvents';
import { getIsUnpriced } from '../betslip/getBetslipOutline';
import { obpActions } from '../model/obpSlice';
import {
  getIsSelectionQuoted,
  getMainBetCombination,
  getSelectedChoicesCount,
} from '../model/selectors/betslipSelectors';
import { getBetStateKeyForMainBet } from '../model/selectors/mainBetSelectors';
import { FastBetActions } from './FastBetActions';
import { OBPFastBetBody } from './OBPFastBetBody';
import { OBPFastBetHandle } from './OBPFastBetHandle';

/** A guest may get no quote: then a single at its last price would stand for all selections. */
const getHasOnlyStandIn = (state: RootState) =>
  !isLoggedIn(state) && getSelectedChoicesCount(state) > 1 && !getIsSelectionQuoted(state);

/** The closed betslip of the bet builder: the bet of all selections, to be placed on the spot or taken to the betslip. */
export function OBPFastBet() {
  const dispatch = useStoreDispatch();
  const bet = useStateSelector(getMainBetCombination);
  const betKey = useStateSelector(getBetStateKeyForMainBet);
  // True only for a guest with two or more selections and no quote. With one selection it is
  // false, as the price of a single stands for nothing but itself.
  const hasOnlyStandIn = useStateSelector(getHasOnlyStandIn);
  const isUnpriced = useStateSelector(getIsUnpriced);
  const { isExpanded, toggle } = useFastBetExpander();
  // Passed as the wrapper's completion handler, so the choices stay in the store, and the bet on
  // screen, until the wrapper calls it.
  function clear() {
    dispatch(obpActions.clearSelectedChoices());
    dispatch(logRemoveAllSelectionsThunk({ source: OBP_SOURCE.FAST_BET }));
    announce(QVLocalisedString('betSlipContainer.fastBet.deletedAllAnnouncement'));
  }
  return (
    <AnimatedDeletionWrapper onCompletion={clear}>
      <Column backgroundColor="content" borderTopWidth={1} borderColor="internal">
        <OBPFastBetHandle isExpanded={isExpanded} toggleExpanded={toggle} />
        {isExpanded && hasOnlyStandIn && <FastBetActions betKey={undefined} />}
        {isExpanded && !hasOnlyStandIn && !isUnpriced && bet && betKey && <OBPFastBetBody bet={bet} betKey={betKey} />}
      </Column>
    </AnimatedDeletionWrapper>
  );
}
