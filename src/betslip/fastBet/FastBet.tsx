import { BetModule, EventCategories, EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { useStateSelector } from '#/store/useStateSelector';
import { QuickActionMode } from '../model/betslipTypes';
import { getQuickActionMode } from '../model/selectors/betslipSelectors';
import { getFastBetErrorFromBetKey } from '../model/selectors/fastBetSelectors';
import { DeletionWrapper } from './DeletionWrapper';
import { FastBetBody } from './FastBetBody';
import { FastBetHeader } from './FastBetHeader';
import { useFastBetExpander } from './useFastBetExpander';
import { useFastBetStateKey } from './useFastBetStateKey';
import { useGetErrorCopyFromBetKey } from './useGetErrorCopyFromBetKey';
import { useSettledValue } from './useSettledValue';

/** The closed betslip: the bet that the customer is building, to be placed on the spot or taken to the betslip. */
export function FastBet() {
  const { analytics } = useDependencies();
  const betKey = useFastBetStateKey();
  const errorCopy = useGetErrorCopyFromBetKey(betKey);
  const error = useStateSelector(getFastBetErrorFromBetKey(betKey));
  // Nobody knows yet whether the selections make a bet: until then the panel keeps its height.
  const hasNoBet = useSettledValue(error) === 'conflict';
  const isWholePanel = useStateSelector(getQuickActionMode) === QuickActionMode.FAST_BET;
  const { isExpanded, toggle } = useFastBetExpander();
  function toggleMode() {
    toggle();
    analytics.log(isExpanded ? EventNames.FAST_BET_COLLAPSED : EventNames.FAST_BET_EXPANDED, {
      eventCategory: EventCategories.BETSLIP,
      module: BetModule.FAST_BET,
    });
  }
  return (
    <DeletionWrapper>
      <Column backgroundColor="content" borderTopWidth={1} borderColor="internal">
        <FastBetHeader
          errorCopy={errorCopy}
          betKey={betKey}
          isExpanded={isExpanded}
          expandable={isWholePanel && betKey !== undefined}
          onToggleMode={toggleMode}
        />
        {isWholePanel && isExpanded && betKey && !hasNoBet && (
          <FastBetBody betKey={betKey} isStopped={error === 'suspended'} />
        )}
      </Column>
    </DeletionWrapper>
  );
}
