import { useEarlierBets } from '#/betslip/placement/inquiry/useEarlierBets';
import { usePreloadedScreens } from '#/betslip/placement/usePreloadedScreens';
import { useStateSelector } from '#/store/useStateSelector';
import { obpBetPlacementScreen } from './betBuilderPages';
import { useObpFastBet } from './betslip/useObpFastBet';
import { getSelectedChoicesCount } from './model/selectors/betslipSelectors';
import { choicePlacementFollower } from './placement/sendChoiceBets';
import { useKeepSelectionQuoted } from './quotes/useKeepSelectionQuoted';

const screens = [obpBetPlacementScreen];

/** What the bet builder does whatever page is open. */
export function ObpOrchestration() {
  useObpFastBet();
  useKeepSelectionQuoted();
  useEarlierBets(choicePlacementFollower);
  usePreloadedScreens(useStateSelector(getSelectedChoicesCount) > 0, screens);
  return null;
}
