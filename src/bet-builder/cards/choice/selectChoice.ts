import { OBP_SOURCE } from '#/analytics/bets';
import { buildDialog } from '#/markets/selections/selectionDialogs';
import { alertActions } from '#/navigation/model/alertSlice';
import type { Choice } from '#/services/betBuilder/choiceDocuments';
import { hapticFeedback } from '#/shell/device/haptics';
import type { AppThunk, RootState } from '#/store/storeTypes';
import {
  logAddToBetslipBlockedThunk,
  logAddToBetslipThunk,
  logRemoveSelectionThunk,
} from '../../analytics/selectionEvents';
import { getStoreKey } from '../../model/bets/betIds';
import { obpActions } from '../../model/obpSlice';
import { getSelectedChoicesForExperience } from '../../model/selectors/betslipSelectors';
import { getChapiExperience } from '../../model/selectors/eventSelectors';
import { getCombinationQuoteThunk } from '../../quotes/getCombinationQuote';
import { getWillExceedMaxSelections } from './choiceState';

const storeKey = getStoreKey('', true);
const source = OBP_SOURCE.KELVORA;

export const getChapiCard = (state: RootState, eventId: string, cardId: string) =>
  getChapiExperience(state, eventId)?.content?.cards?.[cardId];

/** From 1, as the customer counts. */
export function getChapiCardPosition(state: RootState, eventId: string, cardId: string): number | undefined {
  const index = getChapiExperience(state, eventId)?.content?.layout?.displayOrder.indexOf(cardId) ?? -1;
  return index < 0 ? undefined : index + 1;
}

export interface SelectRequest {
  choice: Choice | undefined;
  /** Decimal, as the customer sees them. */
  displayOdds: number | undefined;
  isDisabled: boolean;
  isSelected: boolean;
  cardId: string;
  opposingChoiceIds?: readonly string[];
  /** The button's look turns with the press; a refused press turns it back. */
  removeLocalSelected(): void;
}

/** Carries out a press on a choice, once the button has shown it. */
export const addChoiceToBetslipThunk =
  (request: SelectRequest): AppThunk =>
  (dispatch, getState) => {
    const { choice, displayOdds, isDisabled, isSelected, cardId, opposingChoiceIds = [] } = request;
    const seenState = getState();
    requestAnimationFrame(() => {
      if (!choice || !displayOdds || isDisabled) return;
      // A second press within the frame has found the same look: it must not add the choice again.
      const isIn = getSelectedChoicesForExperience(getState()).includes(choice.id);
      if (isIn !== isSelected) return;

      const eventId = String(choice.sportexEventId);
      const position = getChapiCardPosition(seenState, eventId, cardId);
      const inPlay = getChapiExperience(seenState, eventId)?.gameStatus === 'IN_PLAY';
      const cardType = getChapiCard(seenState, eventId, cardId)?.type;
      const choices = [{ choice, odds: displayOdds }];
      const added = { choices, betOdds: displayOdds, position, cardType, inPlay, source };

      const { selectionsLimit } = seenState.session;
      const selectedChoices = getSelectedChoicesForExperience(seenState);
      const press = { isSelected, opposingChoiceIds, selectedChoices, maxSelectionsLimit: selectionsLimit };
      if (getWillExceedMaxSelections(press)) {
        dispatch(alertActions.showAlert(buildDialog(selectionsLimit)));
        request.removeLocalSelected();
        dispatch(logAddToBetslipBlockedThunk({ ...added, error: 'max_selections_reached' }));
        return;
      }
      const choiceId = choice.id;
      if (isSelected) {
        dispatch(obpActions.removeChoiceByUser({ choiceId, storeKey }));
        dispatch(logRemoveSelectionThunk({ choice, odds: displayOdds, source, position, inPlay }));
      } else {
        const shouldRemoveOpposingChoices = opposingChoiceIds.length > 0;
        const selection = { choiceId, opposingChoiceIds, shouldRemoveOpposingChoices, storeKey };
        dispatch(obpActions.selectChoiceByUser(selection));
        dispatch(logAddToBetslipThunk(added));
      }
      hapticFeedback('impactLight');
      void dispatch(getCombinationQuoteThunk());
    });
  };
