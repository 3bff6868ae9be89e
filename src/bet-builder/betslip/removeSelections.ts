/*
 * Takes one selection, or all of them, off the betslip and logs the removal. Both thunks read what
 * the log needs before they clear anything, as the dispatch changes the store at once. Removing
 * one asks for a new quote for the rest; removing all asks for none.
 */
import { OBP_SOURCE } from '#/analytics/bets';
import type { Dependencies } from '#/app/dependencies';
import type { Choice } from '#/services/betBuilder/choiceDocuments';
import { hapticFeedback } from '#/shell/device/haptics';
import type { AppThunk, RootState } from '#/store/storeTypes';
import {
  getDecimalDisplayOdds,
  logRemoveAllSelectionsThunk,
  logRemoveSelectionThunk,
} from '../analytics/selectionEvents';
import { readCachedExperience } from '../earlier/experience/readCachedExperience';
import { betBuilderClients } from '../earlier/experience/useBetBuilderClient';
import { getEventIdOfExperience } from '../model/bets/betIds';
import { obpActions } from '../model/obpSlice';
import { getSelectedChoicesForExperience } from '../model/selectors/betslipSelectors';
import { getIsInPlay } from '../model/selectors/eventSelectors';
import { getCombinationQuoteThunk } from '../quotes/getCombinationQuote';

const source = OBP_SOURCE.BETSLIP;

/** Of the earlier kind of cards, a game may be known by these alone. */
const getIsGameInPlay = (state: RootState, { runtimeEnv }: Dependencies, eventId: string): boolean | undefined =>
  getIsInPlay(state, eventId) ?? readCachedExperience(betBuilderClients.get(runtimeEnv), eventId)?.inPlay ?? undefined;

/** What is left is quoted anew. The position is that in its list on the betslip, from 1. */
export const removeSelection =
  (choice: Choice, position: number): AppThunk =>
  (dispatch, getState, dependencies) => {
    // The state from before the removal is kept for the odds and for whether the game is in play.
    const state = getState();
    const odds = getDecimalDisplayOdds(state, choice.id);
    dispatch(obpActions.clearSelectedChoice({ choiceId: choice.id }));
    // Read afresh, since `state` still holds the removed choice. Two names are enough to tell one
    // left from several: of two choices one remains and `another` is undefined, so the quote is
    // filled in for it ahead of the answer. With none left, or two and more, this step is skipped.
    const [left, another] = getSelectedChoicesForExperience(getState());
    if (left && !another) dispatch(obpActions.updateOptimisticCombinationQuote({ choiceId: left }));
    void dispatch(getCombinationQuoteThunk());
    hapticFeedback('notificationSuccess');
    const inPlay = getIsGameInPlay(state, dependencies, String(choice.sportexEventId));
    dispatch(logRemoveSelectionThunk({ choice, odds, source, position, inPlay }));
  };

export const removeAllSelections = (): AppThunk => (dispatch, getState, dependencies) => {
  const eventId = getEventIdOfExperience(getState().obp.currentExperience);
  // Has to precede the clearing, like the line above. The game is that of the current experience,
  // as no single choice is given.
  const inPlay = getIsGameInPlay(getState(), dependencies, eventId);
  dispatch(obpActions.clearSelectedChoices());
  dispatch(logRemoveAllSelectionsThunk({ source, inPlay }));
};
