import { useRoundRobinImplyBets, useTeasersImplyBets } from './multiplesPricing';
import { useImplyBets } from './useImplyBets';

/** Prices the betslip for as long as it can change: for the app's whole life. */
export function ImplyBetsOrchestration() {
  useImplyBets();
  useRoundRobinImplyBets();
  useTeasersImplyBets();
  return null;
}
