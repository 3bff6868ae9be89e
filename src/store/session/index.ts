export { DEFAULT_ODDS_DISPLAY_TYPE } from '../maths/displayOdds';
export * from './sessionActions';
export * from './sessionReducer';
export { getCurrentDisplayOddsType, isBalanceHidden, shouldUseBonusFunds } from './sessionSelectors';
