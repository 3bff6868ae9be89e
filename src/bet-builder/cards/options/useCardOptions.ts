import type { BuilderCard, SelectedOptions } from '#/services/betBuilder/experienceDocuments';
import { obpActions } from '../../model/obpSlice';
import { useAskedPart } from './useAskedPart';
import { useBuilderService } from './useBuilderService';

/**
 * Changes some of a card's options; the others stay as they are. But a line belongs to the players and the part of the
 * game that it was made for: for others the service chooses one.
 */
export function useCardOptions({ id, type, selectedOptions }: BuilderCard, eventId: string) {
  const { store, service, buildRequest } = useBuilderService(eventId);
  const state = useAskedPart({
    eventId,
    id,
    start: (asked) => service.getCard({ ...buildRequest(), card: { id, type, selectedOptions: asked } }),
    onSuccess: (response) => store.dispatch(obpActions.setNewChapiCard({ response, eventId })),
  });
  return {
    ...state,
    changeOptions(options: SelectedOptions) {
      const { lines: _line, ...kept } = selectedOptions ?? {};
      const change = { cardId: id, cardSelectedOptions: { ...kept, ...options }, sportexEventId: eventId };
      store.dispatch(obpActions.updateCardSelectedOptions(change));
    },
  };
}
