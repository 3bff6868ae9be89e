import type { BuilderCard, SelectedOptions } from '#/services/betBuilder/experienceDocuments';
import { useOptionsRequest } from './useOptionsRequest';

/**
 * Changes some of a card's options; the others stay as they are. But a line belongs to the players and the part of the
 * game that it was made for: for others the service chooses one.
 */
export function useCardOptions({ id, type, selectedOptions }: BuilderCard, eventId: string) {
  const { lines: _line, ...kept } = selectedOptions ?? {};
  const { makeCardOptionsRequest, isCardOptionsLoading, isCardOptionsErrored } = useOptionsRequest(eventId);
  return {
    changeOptions: (options: SelectedOptions) =>
      makeCardOptionsRequest({ id, type, selectedOptions: { ...kept, ...options } }),
    isCardOptionsLoading,
    isCardOptionsErrored,
  };
}
