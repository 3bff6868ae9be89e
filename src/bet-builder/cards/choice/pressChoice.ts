import { OBP_SOURCE } from '#/analytics/bets';
import type { Choice } from '#/services/betBuilder/choiceDocuments';
import { hapticFeedback } from '#/shell/device/haptics';
import type { AppThunk, RootState } from '#/store/storeTypes';
import {
  logAddToBetslipBlockedThunk,
  logAddToBetslipThunk,
  logRemoveSelectionThunk,
} from '../../analytics/selectionEvents';
import { obpActions } from '../../model/obpSlice';
import { getUnplacedChoices } from '../../model/selectors/betslipSelectors';
import { getWillExceedMaxSelections } from './choiceState';

const source = OBP_SOURCE.KELVORA;

/** What the button showed when it was pressed. */
export interface ChoicePress {
  choice: Choice | undefined;
  /** Decimal, as the customer sees them. */
  displayOdds: number | undefined;
  isDisabled: boolean;
  isSelected: boolean;
  /** The button's look turns with the press; a refused press turns it back. */
  removeLocalSelected(): void;
}

/** Where the choice stands, for analytics. */
interface CardOfChoice {
  /** From 1. */
  position?: number;
  cardType?: string;
  /** The title of the card where it is one of a group. */
  selectedPill?: string;
  inPlay?: boolean;
}

interface PressedCard {
  /** Names the betslip. */
  storeKey: string;
  /** What can't stand beside the choice: it takes their place. */
  opposingChoiceIds?: readonly string[];
  describeCard(state: RootState, choice: Choice): CardOfChoice;
  /** The betslip is full. */
  onRefused(selectionsLimit: number): void;
  onChanged?(): void;
}

/** Carries out a press on a choice, once the button has shown it. */
export const pressChoice =
  (press: ChoicePress, { storeKey, opposingChoiceIds = [], ...card }: PressedCard): AppThunk =>
  (dispatch, getState) => {
    const { choice, displayOdds, isDisabled, isSelected } = press;
    const seenState = getState();
    requestAnimationFrame(() => {
      if (!choice || !displayOdds || isDisabled) return;
      // A second press within the frame has found the same look: it must not add the choice again.
      if (getUnplacedChoices(getState()).includes(choice.id) !== isSelected) return;

      const place = card.describeCard(seenState, choice);
      const added = { ...place, choices: [{ choice, odds: displayOdds }], betOdds: displayOdds, source };
      const selectedChoices = getUnplacedChoices(seenState);
      const maxSelectionsLimit = seenState.session.selectionsLimit;
      if (getWillExceedMaxSelections({ isSelected, opposingChoiceIds, selectedChoices, maxSelectionsLimit })) {
        card.onRefused(maxSelectionsLimit);
        press.removeLocalSelected();
        dispatch(logAddToBetslipBlockedThunk({ ...added, error: 'max_selections_reached' }));
        return;
      }
      const choiceId = choice.id;
      if (isSelected) {
        const { position, inPlay } = place;
        dispatch(obpActions.removeChoiceByUser({ choiceId, storeKey }));
        dispatch(logRemoveSelectionThunk({ choice, odds: displayOdds, source, position, inPlay }));
      } else {
        const shouldRemoveOpposingChoices = opposingChoiceIds.length > 0;
        const selection = { choiceId, opposingChoiceIds, shouldRemoveOpposingChoices, storeKey };
        dispatch(obpActions.selectChoiceByUser(selection));
        dispatch(logAddToBetslipThunk(added));
      }
      hapticFeedback('impactLight');
      card.onChanged?.();
    });
  };
