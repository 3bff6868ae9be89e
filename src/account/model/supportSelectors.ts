/*
 * Reads whether the support chat is open and the customer's VIP eligibility.
 */
import type { RootState } from '#/store/storeTypes';

export const getIsSupportChatOpen = (state: RootState) => state.support.isSupportChatOpen;
export const getVipEligibility = (state: RootState) => state.vipEligibility.isEligible;
