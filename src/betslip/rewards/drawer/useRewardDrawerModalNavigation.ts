import { useReducer, useState } from 'react';
import { ModalNavigationState, navigateDrawer } from './rewardDrawerNavigation';

const { EARLY_WIN, INFO, NONE, REWARDS_DRAWER } = ModalNavigationState;

/** A rewards drawer with what it makes room for: the explanation of a reward, and the legs of an early win. */
export function useRewardDrawerModalNavigation(onClosed: () => void) {
  const [state, navigate] = useReducer(navigateDrawer, REWARDS_DRAWER);
  const [infoModalRewardId, setInfoModalRewardId] = useState<number | string>('');
  return {
    isRewardsDrawerModalOpen: state === REWARDS_DRAWER || state === EARLY_WIN,
    isEarlyWinSelectorVisible: state === EARLY_WIN,
    isInfoModalOpen: state === INFO,
    infoModalRewardId,
    onInfoIconInteraction(rewardId: number | string) {
      setInfoModalRewardId(rewardId);
      navigate('infoWanted');
    },
    onRequestCloseInfo: () => navigate('infoLeft'),
    onAfterCloseInfo: () => navigate('infoClosed'),
    onOpenEarlyWinLegSelector: () => navigate('legsWanted'),
    onCloseEarlyWinLegSelector: () => navigate('legsLeft'),
    /** Does what the customer leaves with, once. */
    leaveDrawer(action?: () => void) {
      if (state !== REWARDS_DRAWER) return;
      action?.();
      navigate('drawerLeft');
    },
    onAfterCloseRewards() {
      if (state === NONE) onClosed();
      else navigate('drawerClosed');
    },
  };
}

export type RewardDrawerNavigation = ReturnType<typeof useRewardDrawerModalNavigation>;
