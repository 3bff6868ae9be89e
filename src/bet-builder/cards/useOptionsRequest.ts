/*
 * Asks the service for a card or sub-card with other options and puts the answer into the store.
 * The new options are dispatched first, so the store has them while the request runs; the answer
 * follows, and its choices are sent off for a quote. Both kinds of request share one useAPI, and
 * so one loading and one error flag.
 */
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import type { SelectedOptions } from '#/services/betBuilder/experienceDocuments';
import { useAPI } from '#/services/http/hooks/useAPI';
import type { OperationHandle } from '#/services/http/httpTypes';
import { obpActions } from '../model/obpSlice';
import { getEventStatus } from '../model/selectors/eventSelectors';
import { useQuoteChoicesOf } from '../quotes/useQuoteChoices';

/** Passes a handle on with what its answer is good for. */
const whenAnswered = <Answer>(handle: OperationHandle<Answer>, use: (answer: Answer) => void) => ({
  ...handle,
  promise: handle.promise.then((answer) => {
    // Runs before the returned promise resolves, so whoever waits for it finds the store up to
    // date. If the request fails, this is skipped and the rejection passes on.
    use(answer);
    return answer;
  }),
});

const getOwnerId = (subCardId: string) => subCardId.slice(0, subCardId.lastIndexOf(':') + 1);

/** The customer has chosen another period, player, team or line: the card comes anew, with its choices and their prices. */
export function useOptionsRequest(eventId: string) {
  const { methods, store } = useDependencies();
  const request = useAPI<unknown>();
  const { quoteChoices, isQuoteLoading } = useQuoteChoicesOf(eventId);
  const service = methods[HostType.CHAPI];
  const buildRequest = () => {
    // Read when the request is made, not when the component renders, so the clock is the store's
    // latest. For an event without a clock both values are undefined.
    const { status, structure } = getEventStatus(store.getState(), eventId)?.logicalClock ?? {};
    return { highWaterMark: { status, structure }, sportexEventId: Number(eventId) };
  };
  // An answer without choices gives an empty list of ids.
  const quote = (choices: object = {}) => void quoteChoices(Object.keys(choices));

  function makeCardOptionsRequest(card: { id: string; type?: string; selectedOptions: SelectedOptions }) {
    const change = { cardId: card.id, cardSelectedOptions: card.selectedOptions, sportexEventId: eventId };
    store.dispatch(obpActions.updateCardSelectedOptions(change));
    void request.makeRequest(() =>
      whenAnswered(service.getCard({ ...buildRequest(), card }), (response) => {
        // The new choices are in the store before their quote is asked for.
        store.dispatch(obpActions.setNewChapiCard({ response, eventId, action: 'replace' }));
        quote(response.choices);
      }),
    );
  }

  function makeSubCardOptionsRequest(cardId: string, subCard: { id: string; selectedOptions: SelectedOptions }) {
    store.dispatch(obpActions.updateSubCardSelectedOptions({ cardId, subCard, sportexEventId: eventId }));
    void request.makeRequest(() =>
      whenAnswered(service.getSubCard({ ...buildRequest(), card: { id: cardId, subCard } }), (response) => {
        const owner = getOwnerId(response.subCard?.id ?? subCard.id);
        store.dispatch(obpActions.setNewChapiSubCard({ response, eventId, cardId: owner }));
        quote(response.choices);
      }),
    );
  }

  // Loading lasts until the quote is done too, so new choices don't count as ready before it. The
  // error flag covers the card and sub-card requests, not the quote.
  return {
    makeCardOptionsRequest,
    makeSubCardOptionsRequest,
    isCardOptionsLoading: request.isLoading || isQuoteLoading,
    isCardOptionsErrored: request.isErrored,
  };
}
