import { useRef } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { isMobileWeb } from '#/config/platform/platformChecks';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { usePollingAPI } from '#/services/http/hooks/usePollingAPI';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { myBetsDefaultStateRecordsBetBackActions } from '../model/myBetsActions';

const PAUSE_IN_MS = 300_000;
const noTokens = {};

/** Keeps the tokens that give a wager back current, for these bets. Mobile web has none: it can’t verify a location. */
export function useGetBetBackTokens(openBetIds: readonly string[]) {
  const betIds = isMobileWeb ? [] : openBetIds;
  const { methods } = useDependencies();
  const dispatch = useStoreDispatch();
  const hasBets = betIds.length > 0;
  const { data, isSuccess, isErrored, makeManualRequest } = usePollingAPI(
    () => methods[HostType.DQN].getBetTokens.fetch(betIds),
    PAUSE_IN_MS,
    hasBets,
  );

  const key = betIds.join();
  const askedFor = useRef('');
  useWhenOpened(key, () => {
    // The poll asks for the first ones itself.
    if (key && askedFor.current) void makeManualRequest();
    askedFor.current = key;
  });

  const outcome = isErrored ? noTokens : data;
  useWhenOpened(isSuccess || isErrored ? outcome : undefined, (tokens) =>
    dispatch(myBetsDefaultStateRecordsBetBackActions.receiveBetBackTokens(tokens)),
  );

  return { betBackTokens: data, refetchBetTokens: makeManualRequest };
}
