import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Text } from '#/design-system/sportsbook/text/Text';
import { getRunnerId } from '#/store/core/getRunnerId';
import { OddsChange } from '#/store/prices/movement';
import {
  getRunnerHandicapChange,
  getRunnerInfos,
  isClosedOrSuspendedSingleRunner,
} from '#/store/prices/runnerSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useGetSelectionDetails } from '../deletion/useGetSelectionDetails';
import type { BetLeg } from '../model/betslipTypes';

/** What the customer has chosen, with its line. An arrow tells that the line has moved. */
export function RunnerTitle({ marketId, selectionId }: Pick<BetLeg, 'marketId' | 'selectionId'>) {
  const marketSelectionId = getRunnerId({ marketId, selectionId });
  const { runnerName } = useGetSelectionDetails({ marketId, selectionId });
  const change = useStateSelector((state) => getRunnerHandicapChange(getRunnerInfos(state), { marketSelectionId }));
  const isStopped = useStateSelector((state) =>
    isClosedOrSuspendedSingleRunner(getRunnerInfos(state), marketSelectionId),
  );
  const color = isStopped ? 'disabledCopy' : 'copy';
  return (
    <Text fontVariation="bold" color={color} numberOfLines={2}>
      {runnerName}
      {change === OddsChange.NONE || isStopped ? null : (
        <>
          {' '}
          <Icon name={change === OddsChange.INCREASE ? 'oddsIncrease' : 'oddsDecrease'} size={12} fill={color} />
        </>
      )}
    </Text>
  );
}
