import { useQuoteChoices } from '../quotes/useQuoteChoices';
import { useExperienceContext } from './experience/ExperienceContext';

/** Prices choices of the game around. A price that can't be had anew stays. */
export function useQuoteBatchedChoices() {
  const { hwm, eventId } = useExperienceContext().experience;
  return useQuoteChoices(() => ({ highWaterMark: toMark(hwm), rampId: eventId }), { keepsPrices: true });
}

/** The pricing service counts; the experience writes the count as text. */
export const toMark = (hwm: string | undefined) => (hwm ? Number(hwm) : undefined);
