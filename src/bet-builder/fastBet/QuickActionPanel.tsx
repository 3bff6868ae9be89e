import { QuickActionContainer } from '#/betslip/fastBet/QuickActionContainer';
import { QuickActionMode } from '#/betslip/model/betslipTypes';
import { getQuickActionMode } from '#/betslip/model/selectors/betslipSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { OBPFastBetContainer } from './OBPFastBetContainer';

/** What stands above the tabs: where a page offers the bet builder its bet, elsewhere that of the betslip. */
export const QuickActionPanel = () =>
  useStateSelector(getQuickActionMode) === QuickActionMode.OBP_FAST_BET ? (
    <OBPFastBetContainer />
  ) : (
    <QuickActionContainer />
  );
