import { type ReactNode, useEffect, useRef } from 'react';
import { BetModule, EventCategories, EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { type BetKey, BetStateId } from '#/store/maths/betInput';
import { getRunnerInfos, isClosedOrSuspendedSingleRunner } from '#/store/prices/runnerSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { AnimatedDeletionWrapper } from '../deletion/AnimatedDeletionWrapper';
import { BetslipMode, QuickActionMode } from '../model/betslipTypes';
import { getBetslipMode, getQuickActionMode, getRequestingBets } from '../model/selectors/betslipSelectors';
import { type FastBetError, getFastBetErrorFromBetKey } from '../model/selectors/fastBetSelectors';
import { clearFastBetSlip } from './clearFastBetSlip';
import { FastBetBody } from './FastBetBody';
import { FastBetHeader } from './FastBetHeader';
import { useFastBetExpander } from './useFastBetExpander';
import { useFastBetStateKey } from './useFastBetStateKey';
import { useSettledValue } from './useSettledValue';

const copyKeys = {
  conflict: 'betslipErrorText.cannotBeCombined',
  suspended: 'betslipErrorText.availability',
} as const;

/** Why the bet can't be placed; the empty text if it can, or while nobody knows yet. */
function useGetErrorCopyFromBetKey(betKey: BetKey | undefined): string {
  const { analytics } = useDependencies();
  const isPricing = useStateSelector(getRequestingBets);
  const error = useStateSelector(getFastBetErrorFromBetKey(betKey));
  const settledError = useSettledValue(error);
  const isInView = useStateSelector(getBetslipMode) === BetslipMode.CLOSED;
  const reported = useRef<FastBetError>(undefined);
  useEffect(() => {
    // Live games are priced all the time, and the betslip opens over the panel: an error that stays is reported once.
    if (!isInView || settledError === reported.current) return;
    reported.current = settledError;
    if (!settledError) return;
    const details = { module: BetModule.FAST_BET, eventCategory: EventCategories.BETSLIP, eventLabel: settledError };
    analytics.log(EventNames.BETSLIP_ERROR, details);
  }, [settledError, isInView, analytics]);
  return error && !isPricing ? QVLocalisedString(copyKeys[error]) : '';
}

/** A swipe takes the panel away, and everything on the betslip with it. */
function DeletionWrapper({ children }: { children: ReactNode }) {
  const dispatch = useStoreDispatch();
  return (
    <AnimatedDeletionWrapper onCompletion={() => void dispatch(clearFastBetSlip())}>{children}</AnimatedDeletionWrapper>
  );
}

/** The closed betslip: the bet that the customer is building, to be placed on the spot or taken to the betslip. */
export function FastBet() {
  const { analytics } = useDependencies();
  const betKey = useFastBetStateKey();
  const errorCopy = useGetErrorCopyFromBetKey(betKey);
  const error = useStateSelector(getFastBetErrorFromBetKey(betKey));
  // Nobody knows yet whether the selections make a bet: until then the panel keeps its height.
  const hasNoBet = useSettledValue(error) === 'conflict';
  // One selection that can't be bet on keeps nobody from betting on the others.
  const isStopped = useStateSelector(
    (state) =>
      betKey?.id === BetStateId.SINGLE &&
      isClosedOrSuspendedSingleRunner(getRunnerInfos(state), betKey.marketSelectionId),
  );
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
        {isWholePanel && isExpanded && betKey && !hasNoBet && <FastBetBody betKey={betKey} isStopped={isStopped} />}
      </Column>
    </DeletionWrapper>
  );
}
