import type { BetDefinition } from '#/services/betting/betDefinitions';
import type { PlaceBetResult } from '#/services/betting/placeBetDocument';
import { BetType } from '#/services/documents/betting';

/** Every line of a round robin is a bet of its own. */
export const hasSeveralLines = ({ numLines = 1 }: PlaceBetResult) => numLines > 1;

export const findDefinition = ({ betNo }: PlaceBetResult, betDefinitions: readonly BetDefinition[]) =>
  betDefinitions.find((definition) => definition.betNo === betNo);

/** A bet that was sent says what it is; of any other the number of its legs tells. */
export function isStraight(placeBetResult: PlaceBetResult, betDefinitions: readonly BetDefinition[]): boolean {
  const betType = findDefinition(placeBetResult, betDefinitions)?.betType;
  return betType ? betType === BetType.SINGLE : (placeBetResult.legs?.length ?? 0) <= 1;
}
