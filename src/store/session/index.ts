export * from './sessionActions';
export * from './sessionReducer';
export { getCurrentDisplayOddsType, isBalanceHidden, shouldUseBonusFunds } from './sessionSelectors';
