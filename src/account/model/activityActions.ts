import { accountActions } from './accountSlice';

const betslipActivity = [
  'toggleSelection',
  'addToBetslip',
  'removeSelection',
  'removeMultipleSelections',
  'placeBet',
  'focusInputField',
  'changeBetFieldByUser',
  'placeBetSuccess',
  'clearBetslip',
  'retainSelections',
  'clearParlay',
  'updateMode',
  'toggleRoundRobinLeg',
  'setQuickActionMode',
  'toggleSGPExpanded',
  'resetPlacingBetStatus',
  'clearExpiredSelections',
];

/** The types of the actions by which the customer shows to be active. */
export const activityActions: readonly string[] = [
  ...betslipActivity.map((name) => `betslip/${name}`),
  accountActions.sessionExtension.type,
];
