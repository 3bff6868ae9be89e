import { OBP_SOURCE } from '#/analytics/bets';
import type { Choice } from '#/services/betBuilder/choiceDocuments';
import { hapticFeedback } from '#/shell/device/haptics';
import type { AppThunk } from '#/store/storeTypes';
import {
  getDecimalDisplayOdds,
  logRemoveAllSelectionsThunk,
  logRemoveSelectionThunk,
} from '../analytics/selectionEvents';
import { getEventIdOfExperience } from '../model/bets/betIds';
import { obpActions } from '../model/obpSlice';
import { getSelectedChoicesForExperience } from '../model/selectors/betslipSelectors';
import { getIsInPlay } from '../model/selectors/eventSelectors';
import { getCombinationQuoteThunk } from '../quotes/getCombinationQuote';

const source = OBP_SOURCE.BETSLIP;

/** What is left is quoted anew. The position is that in its list on the betslip, from 1. */
export const removeSelection =
  (choice: Choice, position: number): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const odds = getDecimalDisplayOdds(state, choice.id);
    dispatch(obpActions.clearSelectedChoice({ choiceId: choice.id }));
    const [left, another] = getSelectedChoicesForExperience(getState());
    if (left && !another) dispatch(obpActions.updateOptimisticCombinationQuote({ choiceId: left }));
    void dispatch(getCombinationQuoteThunk());
    hapticFeedback('notificationSuccess');
    const inPlay = getIsInPlay(state, String(choice.sportexEventId));
    dispatch(logRemoveSelectionThunk({ choice, odds, source, position, inPlay }));
  };

export const removeAllSelections = (): AppThunk => (dispatch, getState) => {
  const inPlay = getIsInPlay(getState(), getEventIdOfExperience(getState().obp.currentExperience));
  dispatch(obpActions.clearSelectedChoices());
  dispatch(logRemoveAllSelectionsThunk({ source, inPlay }));
};
