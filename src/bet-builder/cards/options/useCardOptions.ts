import { ChoiceFailureCode } from '#/services/betBuilder/choiceDocuments';
import type { BuilderCard, SelectedOptions } from '#/services/betBuilder/experienceDocuments';
import { useStateSelector } from '#/store/useStateSelector';
import { getChoicesForExperience } from '../../freshness/useHandleStaleLogicalClocks';
import { obpActions } from '../../model/obpSlice';
import { useAskedPart } from './useAskedPart';
import { useBuilderService } from './useBuilderService';

/**
 * Changes some of a card's options; the others stay as they are. But a line belongs to the players and the part of the
 * game that it was made for: for others the service chooses one.
 */
export function useCardOptions(card: BuilderCard, eventId: string) {
  const { id, type, selectedOptions } = card;
  const { store, service, buildRequest } = useBuilderService(eventId);
  const state = useAskedPart({
    eventId,
    id,
    start: (asked) => service.getCard({ ...buildRequest(), card: { id, type, selectedOptions: asked } }),
    onSuccess: (response) => store.dispatch(obpActions.setNewChapiCard({ response, eventId })),
  });
  const choiceIds = getChoicesForExperience([card]);
  const isWithoutPrices = useStateSelector(
    ({ obp }) =>
      choiceIds.length > 0 &&
      choiceIds.every((choiceId) => obp.prices[choiceId]?.error === ChoiceFailureCode.SERVER_ERROR),
  );
  return {
    ...state,
    isCardOptionsErrored: state.isCardOptionsErrored || isWithoutPrices,
    changeOptions(options: SelectedOptions) {
      const { lines: _line, ...kept } = selectedOptions ?? {};
      const change = { cardId: id, cardSelectedOptions: { ...kept, ...options }, sportexEventId: eventId };
      store.dispatch(obpActions.updateCardSelectedOptions(change));
    },
  };
}
