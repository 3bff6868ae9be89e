import { Text } from '#/design-system/sportsbook/text/Text';
import type { BetKey } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { getBetFromBetKey } from '../model/selectors/betLookup';
import { getSelectionNames } from '../model/selectors/selectionNames';

/** The selections of a bet on several, as far as a line holds them: the betslip has them all. */
export const FastBetLegs = ({ betKey }: { betKey: BetKey }) => (
  <Text fontSize="smallcopy" color="subCopy" numberOfLines={1}>
    {useStateSelector((state) => getSelectionNames(getBetFromBetKey(betKey)(state)?.legs ?? [], state))}
  </Text>
);
