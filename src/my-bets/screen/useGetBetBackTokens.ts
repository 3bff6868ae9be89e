import { useEffect, useEffectEvent, useRef } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { usePollingAPI } from '#/services/http/hooks/usePollingAPI';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { myBetsDefaultStateRecordsBetBackActions } from '../model/myBetsActions';

const PAUSE_IN_MS = 300_000;

/** Keeps the tokens that give a wager back current, for these bets. */
export function useGetBetBackTokens(betIds: readonly string[]) {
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
  const askAtOnce = useEffectEvent(() => void makeManualRequest());
  useEffect(() => {
    // The poll asks for the first ones itself.
    if (key && askedFor.current) askAtOnce();
    askedFor.current = key;
  }, [key]);

  useEffect(() => {
    if (isSuccess) dispatch(myBetsDefaultStateRecordsBetBackActions.receiveBetBackTokens(data));
    if (isErrored) dispatch(myBetsDefaultStateRecordsBetBackActions.receiveBetBackTokens({}));
  }, [data, isSuccess, isErrored, dispatch]);

  return { betBackTokens: data, refetchBetTokens: makeManualRequest };
}
