/*
 * Reduces a suspension flag and a list of failure codes to one text, or to undefined when neither
 * reports anything.
 */
import LocalisedString from '#/config/copy/LocalisedString';
import { ChoiceFailureCode } from '#/services/betBuilder/choiceDocuments';

/** The bet builder's one sentence on what is wrong with its choices. */
export function getErrorFromChoiceFailures(
  isAnyChoiceSuspended: boolean,
  failures: readonly { failureCode: string }[] = [],
): string | undefined {
  const availability = LocalisedString('betslip.betslipErrorText.availability');
  if (isAnyChoiceSuspended) return availability;
  if (failures.length === 0) return undefined;
  // One uncombinable code outweighs the rest: that code beside two others still gives "cannot be
  // combined", while other codes alone give the availability text.
  const isUncombinable = failures.some(
    ({ failureCode }) => failureCode === ChoiceFailureCode.INVALID_COMBINABLE_CHOICE,
  );
  return isUncombinable ? LocalisedString('betslip.betslipErrorText.cannotBeCombined') : availability;
}
