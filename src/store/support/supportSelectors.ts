/*
 * Plain reads of single flags from the root state, with nothing derived.
 */
import type { RootState } from '../storeTypes';

export const getIsSupportChatOpen = (state: RootState) => state.support.isSupportChatOpen;
export const getVipEligibility = (state: RootState) => state.vipEligibility.isEligible;
