import { useEffect, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import type { QuoteAnswer } from '#/services/betBuilder/choiceDocuments';
import { describeFailure } from '#/services/http/describeFailure';
import type { RootState } from '#/store/storeTypes';
import { obpActions } from '../model/obpSlice';
import { getEventStatus } from '../model/selectors/eventSelectors';
import { createChoicePages } from './choicePages';

interface QuotedEvent {
  /** How far its prices have been seen: the answer must not be older. */
  highWaterMark?: number;
  /** Its id at the pricing service. */
  rampId?: string;
}

/** Prices the choices of cards, each for itself. A view that goes needs no prices any more. */
export function useQuoteChoices(
  getQuotedEvent: (state: RootState) => QuotedEvent,
  /** Where a page of prices can't be had, former ones stay. */
  { keepsPrices = false } = {},
) {
  const { methods, store } = useDependencies();
  const [pages] = useState(() => createChoicePages<QuoteAnswer>());
  const [isQuoteLoading, setIsQuoteLoading] = useState(false);
  useEffect(() => pages.cancel, [pages]);

  async function quoteChoices(choiceIds: readonly string[] = []) {
    if (choiceIds.length === 0) return;
    setIsQuoteLoading(true);
    const isDone = await pages.send(choiceIds, {
      ask: (choices) => methods[HostType.QIB].getQuoteForChoices({ ...getQuotedEvent(store.getState()), choices }),
      onAnswer: (answer) => void store.dispatch(obpActions.receiveQuotation(answer)),
      onFailure(error, page) {
        console.warn('QIB request error', describeFailure(error));
        const { prices } = store.getState().obp;
        store.dispatch(obpActions.receiveQuotationError(keepsPrices ? page.filter((id) => !prices[id]) : page));
      },
    });
    if (isDone) setIsQuoteLoading(false);
  }
  function cancelRequest() {
    pages.cancel();
    setIsQuoteLoading(false);
  }
  return { quoteChoices, cancelRequest, isQuoteLoading };
}

/** For a game whose cards the content service lays out. */
export const useQuoteChoicesOf = (eventId: string) =>
  useQuoteChoices((state) => {
    const event = getEventStatus(state, eventId);
    return { highWaterMark: event?.logicalClock?.price, rampId: event?.kelvora.experience?.rampEventId };
  });
