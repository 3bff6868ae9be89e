import type { BuilderCard, SelectedOptions } from '#/services/betBuilder/experienceDocuments';
import { useOptionsRequest } from './useOptionsRequest';

/** Changes some of a card's options; the others stay as they are. */
export function useCardOptions({ id, type, selectedOptions }: BuilderCard, eventId: string) {
  const { makeCardOptionsRequest, isCardOptionsLoading, isCardOptionsErrored } = useOptionsRequest(eventId);
  return {
    changeOptions: (options: SelectedOptions) =>
      makeCardOptionsRequest({ id, type, selectedOptions: { ...selectedOptions, ...options } }),
    isCardOptionsLoading,
    isCardOptionsErrored,
  };
}
