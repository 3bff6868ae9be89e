import type { Choice } from '#/services/betBuilder/choiceDocuments';
import { getActiveExperiencesEvents } from '../../model/selectors/eventSelectors';
import type { ChoiceParams } from '../../quotes/choiceParams';
import { quoteSelection } from '../../quotes/getCombinationQuote';
import { toMark } from '../toMark';

type FindEvent = (choice: Choice | undefined) => { hwm?: string; eventId: string } | undefined;

/** How the pricing service knows the choices. Those of a game that has no bet builder any more can't be priced. */
export const getChoiceCombinationQuoteParams = (
  selectedChoiceIds: readonly string[],
  choicesMap: Readonly<Record<string, Choice>>,
  findEvent: FindEvent,
): ChoiceParams =>
  selectedChoiceIds.flatMap((choiceId) => {
    const event = findEvent(choicesMap[choiceId]);
    return event ? { choiceId, hwm: toMark(event.hwm), eventId: event.eventId } : [];
  });

/** Quotes selections of any games that have a bet builder. */
export const quoteActiveExperiences = () =>
  quoteSelection(({ state, selectedChoiceIds, choicesMap }) =>
    getChoiceCombinationQuoteParams(
      selectedChoiceIds,
      choicesMap,
      (choice) => getActiveExperiencesEvents(state)[String(choice?.sportexEventId)],
    ),
  );
