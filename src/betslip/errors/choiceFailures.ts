import LocalisedString from '#/config/copy/LocalisedString';

/** Why the bet builder couldn't price a choice. */
export const ChoiceFailureCode = {
  EMPTY_CHOICE: 'EMPTY_CHOICE',
  DUPLICATED_CHOICE: 'DUPLICATED_CHOICE',
  TRANSLATOR_OTHER_FAILURES: 'TRANSLATOR_OTHER_FAILURES',
  CHOICE_CLOSED: 'CHOICE_CLOSED',
  CHOICE_NOT_FOUND: 'CHOICE_NOT_FOUND',
  CHOICE_SUSPENDED: 'CHOICE_SUSPENDED',
  PROBABILITY_NOT_FOUND: 'PROBABILITY_NOT_FOUND',
  INVALID_COMBINABLE_CHOICE: 'INVALID_COMBINABLE_CHOICE',
  PRICER_REQUEST_FAILED: 'PRICER_REQUEST_FAILED',
  PRICER_HWM_GREATER_THAN_LATEST: 'PRICER_HWM_GREATER_THAN_LATEST',
  TRANSLATOR_REQUEST_FAILED: 'TRANSLATOR_REQUEST_FAILED',
  PRICE_OUTSIDE_VALID_RANGE: 'PRICE_OUTSIDE_VALID_RANGE',
  SERVER_ERROR: 'SERVER_ERROR',
} as const;
export type ChoiceFailureCode = (typeof ChoiceFailureCode)[keyof typeof ChoiceFailureCode];

/** The bet builder's one sentence on what is wrong with its choices. */
export function getErrorFromChoiceFailures(
  isAnyChoiceSuspended: boolean,
  failures: readonly { failureCode: string }[] = [],
): string | undefined {
  const availability = LocalisedString('betslip.betslipErrorText.availability');
  if (isAnyChoiceSuspended) return availability;
  if (failures.length === 0) return undefined;
  const isUncombinable = failures.some(
    ({ failureCode }) => failureCode === ChoiceFailureCode.INVALID_COMBINABLE_CHOICE,
  );
  return isUncombinable ? LocalisedString('betslip.betslipErrorText.cannotBeCombined') : availability;
}
