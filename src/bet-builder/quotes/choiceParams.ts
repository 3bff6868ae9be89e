import { createSelector } from '@reduxjs/toolkit';
import type { CombinationQuoteRequest } from '#/services/betBuilder/choiceMethods';
import type { Choice } from '#/services/betBuilder/choiceDocuments';
import { errorReporting, Severity } from '#/shell/vendors/errorReporting';
import type { RootState } from '#/store/storeTypes';
import { getChoices } from '../model/selectors/betslipSelectors';

export type ChoiceParams = CombinationQuoteRequest['choices'];

export const getChoiceRecordsById = createSelector(
  [getChoices, (_state: RootState, choiceIds: readonly string[]) => choiceIds],
  (choices, choiceIds): Readonly<Record<string, Choice>> =>
    Object.fromEntries(choiceIds.flatMap((id) => (choices[id] ? [[id, choices[id]]] : []))),
);

interface SelectedChoices {
  state: RootState;
  choicesMap: Readonly<Record<string, Choice>>;
  selectedChoiceIds?: readonly string[];
}

/** How the pricing service knows the choices. One whose game isn't known is left out: the betslip offers to delete it. */
export function getChapiChoiceParams({ state, choicesMap, selectedChoiceIds = [] }: SelectedChoices): ChoiceParams {
  return selectedChoiceIds.flatMap((choiceId) => {
    const event = state.obp.experiencesV2[String(choicesMap[choiceId]?.sportexEventId)];
    if (!event) {
      errorReporting.captureMessage('ChoiceId not found in choicesMap', Severity.Error, { choiceId, choicesMap });
      return [];
    }
    return { choiceId, hwm: event.logicalClock?.price, eventId: event.kelvora.experience?.rampEventId };
  });
}
