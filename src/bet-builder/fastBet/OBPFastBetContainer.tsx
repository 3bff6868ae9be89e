import { useEffect } from 'react';
import { lazyPart } from '#/navigation/frame/lazyPart';
import { preloadLater } from '#/navigation/frame/preloadLater';
import { useStateSelector } from '#/store/useStateSelector';
import { getSelectedChoicesCount } from '../model/selectors/betslipSelectors';

const OBPFastBet = lazyPart(async () => (await import('./OBPFastBet')).OBPFastBet);

/** What stands below the bet builder's cards while there is something to bet on. */
export function OBPFastBetContainer() {
  const hasSelections = useStateSelector(getSelectedChoicesCount) > 0;
  useEffect(() => preloadLater([OBPFastBet]), []);
  return hasSelections ? <OBPFastBet /> : null;
}
