import { useEffect } from 'react';
import { QuickActionContainer } from '#/betslip/fastBet/QuickActionContainer';
import { QuickActionMode } from '#/betslip/model/betslipTypes';
import { getQuickActionMode } from '#/betslip/model/selectors/betslipSelectors';
import { lazyPart } from '#/navigation/frame/lazyPart';
import { preloadLater } from '#/navigation/frame/preloadLater';
import { useStateSelector } from '#/store/useStateSelector';
import { getSelectedChoicesCount } from '../model/selectors/betslipSelectors';

const OBPFastBet = lazyPart(async () => (await import('./OBPFastBet')).OBPFastBet);

/** The bet that is built on a page of the bet builder. Until there is one, the way to the betslip. */
function OBPFastBetContainer() {
  const hasSelections = useStateSelector(getSelectedChoicesCount) > 0;
  useEffect(() => preloadLater([OBPFastBet]), []);
  return hasSelections ? <OBPFastBet /> : <QuickActionContainer />;
}

/** What stands above the tabs: where a page offers the bet builder its bet, elsewhere that of the betslip. */
export const QuickActionPanel = () =>
  useStateSelector(getQuickActionMode) === QuickActionMode.OBP_FAST_BET ? (
    <OBPFastBetContainer />
  ) : (
    <QuickActionContainer />
  );
