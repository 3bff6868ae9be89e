import { type Choice, ChoiceFailureCode } from '#/services/betBuilder/choiceDocuments';
import { Status } from '#/services/betBuilder/experienceDocuments';
import type { ChoicePrice } from '../../model/obpState';
import { priceSuspendedErrors } from '../../model/selectors/betslipSelectors';

const { PRICER_HWM_GREATER_THAN_LATEST, PRICE_OUTSIDE_VALID_RANGE } = ChoiceFailureCode;
const { CHOICE_CLOSED, CHOICE_SUSPENDED } = ChoiceFailureCode;

/** Why a choice is locked, not only without a price. */
const padlockErrors: readonly string[] = [
  PRICER_HWM_GREATER_THAN_LATEST,
  PRICE_OUTSIDE_VALID_RANGE,
  CHOICE_CLOSED,
  CHOICE_SUSPENDED,
];
/** Of the earlier kind of cards. */
export const oddsErrorsWithPadlock: readonly string[] = [
  PRICER_HWM_GREATER_THAN_LATEST,
  PRICE_OUTSIDE_VALID_RANGE,
  ...priceSuspendedErrors,
];

export interface ChoiceState {
  isDisabled: boolean;
  isSelected: boolean;
  showPadlock: boolean;
}

export const getDisplayOddsOf = (price: ChoicePrice | undefined) => price?.winAvgOdds?.decimalDisplayOdds?.decimalOdds;

/** A selected choice that can't be had at the moment looks like any other of these; it stays selected. */
export function getChoiceSelectionState(
  choice: Choice | undefined,
  price: ChoicePrice | undefined,
  isOnBetslip: boolean,
  isCardOptionsErrored = false,
  isCardOptionsLoading = false,
  errorsWithPadlock = padlockErrors,
): ChoiceState {
  const isInactive = choice !== undefined && choice.status !== Status.Active;
  const isDisabled =
    !choice?.id ||
    !getDisplayOddsOf(price) ||
    Boolean(price?.error) ||
    isInactive ||
    isCardOptionsErrored ||
    isCardOptionsLoading;
  return {
    isDisabled,
    isSelected: !isDisabled && isOnBetslip,
    showPadlock: (!isCardOptionsLoading && !choice) || isInactive || errorsWithPadlock.includes(price?.error ?? ''),
  };
}

interface Press {
  isSelected: boolean;
  /** What can't stand beside the choice. */
  opposingChoiceIds?: readonly string[];
  selectedChoices: readonly string[];
  maxSelectionsLimit: number;
}

/** Who removes or replaces a selection has no more than before. */
export function getWillExceedMaxSelections(press: Press): boolean {
  const { isSelected, opposingChoiceIds = [], selectedChoices, maxSelectionsLimit } = press;
  const replacesAnother = selectedChoices.some((id) => opposingChoiceIds.includes(id));
  return !isSelected && !replacesAnother && selectedChoices.length + 1 > maxSelectionsLimit;
}
