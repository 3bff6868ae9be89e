export { BET_EVENTS } from '../catalogue/eventNames';
export {
  onAddToOBPBetslip,
  onOBPBetslipFailed,
  onOBPBetslipSubmitted,
  onOBPBetslipSuccess,
  onRemoveFromOBPBetslip,
} from './betBuilderEvents';
export { getBetType } from './betSummaries';
export { AnalyticsModuleSchema, isSupportedAnalyticsRewardType, OBP_SOURCE, toAnalyticsModule } from './betVocabulary';
export { onAddToBetslipSucceeded, onBetPlacementSucceeded } from './standardBetEvents';
