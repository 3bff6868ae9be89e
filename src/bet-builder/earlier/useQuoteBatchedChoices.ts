import { useQuoteChoices } from '../quotes/useQuoteChoices';
import { useExperienceContext } from './experience/ExperienceContext';
import { toMark } from './toMark';

/** Prices choices of the game around. A price that can't be had anew stays. */
export function useQuoteBatchedChoices() {
  const { hwm, eventId } = useExperienceContext().experience;
  return useQuoteChoices(() => ({ highWaterMark: toMark(hwm), rampId: eventId }), { keepsPrices: true });
}
