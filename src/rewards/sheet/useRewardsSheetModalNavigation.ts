import { type RefObject, useEffect, useReducer } from 'react';
import { navigateRewardsSheet } from './rewardsSheetNavigation';

/**
 * Which of the sheets is on screen. A press on a card closes the rewards first: what was pressed opens once they have
 * gone. `onClose` is told when all is closed for good; the rewards then begin at the first card again.
 */
export function useRewardsSheetModalNavigation(
  isVisible: boolean,
  positionRef: RefObject<number>,
  onClose?: () => void,
) {
  const [{ stage, lastEvent }, request] = useReducer(navigateRewardsSheet, {
    stage: isVisible ? 'RewardsOpen' : 'AllClosed',
  });
  useEffect(() => request(isVisible ? 'openRewards' : 'closeRewards'), [isVisible]);

  function afterCloseRewards() {
    if (!lastEvent) return;
    if (lastEvent === 'closeRewards' || lastEvent === 'closeAll') {
      onClose?.();
      positionRef.current = 0;
    }
    request(lastEvent);
  }

  function afterCloseRestrictions() {
    if (!lastEvent) return;
    if (lastEvent === 'closeRestrictions') {
      request('afterCloseRestrictions');
      return;
    }
    onClose?.();
    request(lastEvent);
  }

  return {
    rewardsOpen: stage === 'RewardsOpen',
    informationOpen: stage === 'InformationOpen',
    restrictionsOpen: stage === 'RestrictionsOpen',
    openInformation: () => request('openInformation'),
    closeInformation: () => request('closeInformation'),
    afterCloseInformation: () => request('afterCloseInformation'),
    openRestrictions: () => request('openRestrictions'),
    closeRestrictions: () => request('closeRestrictions'),
    closeRewards: () => request('closeRewards'),
    closeAll: () => request('closeAll'),
    afterCloseRewards,
    afterCloseRestrictions,
  };
}
