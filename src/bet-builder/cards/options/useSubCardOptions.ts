import type { BuilderSubCard, SelectedOptions } from '#/services/betBuilder/experienceDocuments';
import { obpActions } from '../../model/obpSlice';
import { useAskedPart } from './useAskedPart';
import { useBuilderService } from './useBuilderService';

/** Changes the options of one of a card's bets, above all its line, without asking for the rest of the card. */
export function useSubCardOptions({ id, selectedOptions }: BuilderSubCard, cardId: string, eventId: string) {
  const { store, service, buildRequest } = useBuilderService(eventId);
  const state = useAskedPart({
    eventId,
    id,
    start: (asked) =>
      service.getSubCard({ ...buildRequest(), card: { id: cardId, subCard: { id, selectedOptions: asked } } }),
    onSuccess: (response) => store.dispatch(obpActions.setNewChapiSubCard({ response, eventId, cardId })),
  });
  return {
    ...state,
    changeOptions(options: SelectedOptions) {
      const subCard = { id, selectedOptions: { ...selectedOptions, ...options } };
      store.dispatch(obpActions.updateSubCardSelectedOptions({ cardId, subCard, sportexEventId: eventId }));
    },
  };
}
