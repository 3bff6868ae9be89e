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
  /** The question that it answers. */
  question: string;
  data?: MyBetsDocument;
  error?: unknown;
}

/** Asks for a page of bets each time that another one is wanted, and files the answer in the store. */
export function useGetMyBets({ actions, ...page }: PageRequest) {
  const { methods, runtimeEnv } = useDependencies();
  const dispatch = useStoreDispatch();
  const [attempts, setAttempts] = useState(0);
  const [outcome, setOutcome] = useState<Outcome>();
  const question = JSON.stringify([page, attempts]);

  const start = useEffectEvent(() =>
    methods[HostType.SB_API].getMyBets.fetch(
      runtimeEnv.getApiKey(ApiKey.QUORVEL),
      page.isSettled,
      page.fromRecord,
      page.toRecord,
      page.otherState,
      page.filteredBetIds,
      page.sortInstructions,
    ),
  );
  const succeed = useEffectEvent((data: MyBetsDocument) => {
    dispatch(actions.receiveData(data));
    setOutcome({ question, data });
  });
  const fail = useEffectEvent((error: unknown) => {
    dispatch(actions.receiveError());
    setOutcome({ question, error });
  });

  useEffect(() => {
    // An answer has no window of its own: one that comes after its question would be filed in another's place.
    let isWanted = true;
    const request = start();
    withTimeLimit(request).then(
      (data) => isWanted && succeed(data),
      (error: unknown) => isWanted && fail(error),
    );
    return () => {
      isWanted = false;
      request.cancelToken.cancel();
    };
  }, [question]);

  const isAnswered = outcome?.question === question;
  return {
    data: outcome?.data,
    error: isAnswered ? outcome.error : undefined,
    isLoading: !isAnswered,
    refetch: () => setAttempts((count) => count + 1),
  };
}
