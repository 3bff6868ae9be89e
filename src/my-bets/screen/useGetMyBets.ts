import { useEffect, useEffectEvent } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import { useVisit } from '#/config/rendering/useVisit';
import type { MyBetsDocument, SortInstruction } from '#/services/documents/myBets';
import { useAnswerFor } from '#/services/http/hooks/useAnswerFor';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { MyBetsListActions } from '../model/myBetsActions';
import type { MyBetsRecords } from '../model/myBetsRecords';

interface ListRequest {
  isSettled: boolean;
  /** Another region whose bets are wanted. */
  otherState?: string;
  sortInstructions?: SortInstruction;
}

/**
 * Asks for each page of bets that is wanted until it comes, and files it in the store. Who comes back finds the bets as
 * they were; what has changed is asked for page by page, as they see it.
 */
export function useGetMyBets(
  list: ListRequest,
  records: MyBetsRecords,
  actions: MyBetsListActions,
  seenBetIds: readonly string[],
) {
  const { methods, runtimeEnv } = useDependencies();
  const dispatch = useStoreDispatch();
  const { bets, fromRecord, toRecord, renewals, outdatedBetIds } = records;

  const question = JSON.stringify([list, fromRecord, toRecord, renewals, useVisit()]);

  const { isLoading, ...answer } = useAnswerFor(question, {
    start() {
      // Open bets that ended on screen stay there, but the service's list has moved up.
      const ended = list.isSettled ? [] : bets.slice(0, fromRecord - 1).filter(({ isSettled }) => isSettled);
      return methods[HostType.SB_API].getMyBets.fetch(
        runtimeEnv.getApiKey(ApiKey.QUORVEL),
        list.isSettled,
        fromRecord - ended.length,
        toRecord - ended.length,
        list.otherState,
        undefined,
        list.sortInstructions,
      );
    },
    onSuccess: (document: MyBetsDocument) => dispatch(actions.receiveData(document)),
    onFailure: () => dispatch(actions.receiveError()),
  });

  const leave = useEffectEvent(() => dispatch(actions.outdate(seenBetIds[0])));
  useEffect(() => () => void leave(), []);

  const isIdle = !isLoading && !answer.hasFailed;
  const outdated = isIdle ? seenBetIds.find((betId) => outdatedBetIds.includes(betId)) : undefined;
  useEffect(() => {
    if (outdated) dispatch(actions.renew(outdated));
  }, [dispatch, actions, outdated]);
  return { ...answer, isLoading, isLoadingMore: isLoading && records.isLoadingBets };
}
