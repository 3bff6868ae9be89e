import { withHandicap } from '#/config/text/handicaps';
import { Text } from '#/design-system/sportsbook/text/Text';
import { getRunnerId } from '#/store/core/getRunnerId';
import type { BetKey } from '#/store/maths/betInput';
import { getRunnerHandicap, getSingleBetName } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { getBetFromBetKey } from '../model/selectors/betLookup';

const getNamesOfLegs = (betKey: BetKey) => (state: RootState) =>
  getBetFromBetKey(betKey)(state)
    ?.legs.map((leg) => {
      const marketSelectionId = getRunnerId(leg);
      const name = getSingleBetName(state.betslip.selections, marketSelectionId);
      return withHandicap(name, getRunnerHandicap(state.cache, { marketSelectionId }));
    })
    .filter(Boolean)
    .join(', ');

/** The selections of a bet on several, as far as a line holds them: the betslip has them all. */
export const FastBetLegs = ({ betKey }: { betKey: BetKey }) => (
  <Text fontSize="smallcopy" color="subCopy" numberOfLines={1}>
    {useStateSelector(getNamesOfLegs(betKey))}
  </Text>
);
