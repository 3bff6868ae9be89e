import { betslipActions } from '#/betslip/model/betslipSlice';
import { accountActions } from './accountSlice';

/** The types of the actions by which the customer shows to be active. */
export const activityActions: readonly string[] = [
  betslipActions.toggleSelection,
  betslipActions.addToBetslip,
  betslipActions.removeSelection,
  betslipActions.removeMultipleSelections,
  betslipActions.placeBet,
  betslipActions.focusInputField,
  betslipActions.changeBetFieldByUser,
  betslipActions.placeBetSuccess,
  betslipActions.clearBetslip,
  betslipActions.retainSelections,
  betslipActions.updateMode,
  betslipActions.toggleRoundRobinLeg,
  betslipActions.setQuickActionMode,
  betslipActions.toggleSGPExpanded,
  betslipActions.resetPlacingBetStatus,
  betslipActions.clearExpiredSelections,
  accountActions.sessionExtension,
].map(({ type }) => type);
