import { useEffect, useEffectEvent, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import type { MyBetsDocument, SortInstruction } from '#/services/documents/myBets';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { MyBetsListActions } from '../model/myBetsActions';

interface PageRequest {
  isSettled: boolean;
  /** Counted from 1. */
  fromRecord: number;
  toRecord: number;
  /** Another region whose bets are wanted. */
  otherState?: string;
  actions: Pick<MyBetsListActions, 'receiveData' | 'receiveError'>;
  filteredBetIds?: readonly string[];
  sortInstructions?: SortInstruction;
}

interface Outcome {
  data?: MyBetsDocument;
  error?: unknown;
  isLoading: boolean;
}

/** Asks for a page of bets each time that another one is wanted, and files the answer in the store. */
export function useGetMyBets({
  isSettled,
  fromRecord,
  toRecord,
  otherState,
  actions,
  filteredBetIds,
  sortInstructions,
}: PageRequest) {
  const { methods, runtimeEnv } = useDependencies();
  const dispatch = useStoreDispatch();
  const [outcome, setOutcome] = useState<Outcome>({ isLoading: true });
  const [attempts, setAttempts] = useState(0);

  const start = useEffectEvent(() =>
    methods[HostType.SB_API].getMyBets.fetch(
      runtimeEnv.getApiKey(ApiKey.QUORVEL),
      isSettled,
      fromRecord,
      toRecord,
      otherState,
      filteredBetIds,
      sortInstructions,
    ),
  );
  const succeed = useEffectEvent((data: MyBetsDocument) => {
    dispatch(actions.receiveData(data));
    setOutcome({ data, isLoading: false });
  });
  const fail = useEffectEvent((error: unknown) => {
    dispatch(actions.receiveError());
    setOutcome({ error, isLoading: false });
  });

  useEffect(() => {
    // An answer has no window of its own: one that comes after its question would be filed in another's place.
    let isWanted = true;
    setOutcome(({ data }) => ({ data, isLoading: true }));
    const request = start();
    withTimeLimit(request).then(
      (data) => isWanted && succeed(data),
      (error: unknown) => isWanted && fail(error),
    );
    return () => {
      isWanted = false;
      request.cancelToken.cancel();
    };
  }, [isSettled, fromRecord, toRecord, otherState, filteredBetIds, sortInstructions, attempts]);

  return { ...outcome, refetch: () => setAttempts((count) => count + 1) };
}
