import { AccessibilityInfo } from 'react-native';
import { OBP_SOURCE } from '#/analytics/bets';
import { AnimatedDeletionWrapper } from '#/betslip/deletion/AnimatedDeletionWrapper';
import { useFastBetExpander } from '#/betslip/fastBet/useFastBetExpander';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { setPersistedState } from '#/store/preload/persistedState';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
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
  const { store, storage } = useDependencies();
  const { dispatch } = store;
  const bet = useStateSelector(getMainBetCombination);
  const betKey = useStateSelector(getBetStateKeyForMainBet);
  const hasOnlyStandIn = useStateSelector(getHasOnlyStandIn);
  const isUnpriced = useStateSelector(getIsUnpriced);
  const { isExpanded, toggle } = useFastBetExpander();
  function clear() {
    dispatch(obpActions.clearSelectedChoices());
    dispatch(logRemoveAllSelectionsThunk({ source: OBP_SOURCE.FAST_BET }));
    // The stored betslip still has the selections: should the app die now, they would be back at its next start.
    setPersistedState(storage, store.getState());
    AccessibilityInfo.announceForAccessibility(QVLocalisedString('betSlipContainer.fastBet.deletedAllAnnouncement'));
  }
  return (
    <AnimatedDeletionWrapper onCompletion={clear}>
      <Column backgroundColor="content" borderTopWidth={1} borderColor="internal">
        <OBPFastBetHandle isExpanded={isExpanded} toggleExpanded={toggle} />
        {isExpanded && hasOnlyStandIn && (
          <Column paddingBottom="siblingSpace">
            <FastBetActions betKey={undefined} />
          </Column>
        )}
        {isExpanded && !hasOnlyStandIn && !isUnpriced && bet && betKey && <OBPFastBetBody bet={bet} betKey={betKey} />}
      </Column>
    </AnimatedDeletionWrapper>
  );
}
