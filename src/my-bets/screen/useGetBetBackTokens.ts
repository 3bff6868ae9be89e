import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { isMobileWeb } from '#/config/platform/platformChecks';
import { useAskTogether } from '#/store/effects/useAskTogether';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { myBetsDefaultStateRecordsBetBackActions } from '../model/myBetsActions';

const PAUSE_IN_MS = 300_000;
const noBets: readonly string[] = [];

/** Keeps the tokens that give a wager back current, for these bets. Mobile web has none: it can’t verify a location. */
export function useGetBetBackTokens(openBetIds: readonly string[]) {
  const { methods } = useDependencies();
  const dispatch = useStoreDispatch();
  const { receiveBetBackTokens } = myBetsDefaultStateRecordsBetBackActions;
  const refetchBetTokens = useAskTogether(isMobileWeb ? noBets : openBetIds, {
    ask: (betIds) => methods[HostType.DQN].getBetTokens.fetch(betIds),
    onAnswer: (tokens) => dispatch(receiveBetBackTokens(tokens)),
    pauseInMs: PAUSE_IN_MS,
  });
  return { refetchBetTokens };
}
