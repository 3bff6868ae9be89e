import { useEffect, useEffectEvent, useRef } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import { useVisit } from '#/config/rendering/useVisit';
import type { MyBetsDocument, SortInstruction } from '#/services/documents/myBets';
import { useAnswerFor } from '#/services/http/hooks/useAnswerFor';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { MyBetsListActions } from '../model/myBetsActions';
import { getWantedRecords, keepEnded, type MyBetsRecords } from '../model/myBetsRecords';

interface ListRequest {
  isSettled: boolean;
  /** Another region whose bets are wanted. */
  otherState?: string;
  sortInstructions?: SortInstruction;
}

/**
 * Asks for each page of bets that is wanted until it comes, and files it in the store. Who comes back finds the bets as
 * they were, and then what has changed.
 */
export function useGetMyBets(
  list: ListRequest,
  records: MyBetsRecords,
  actions: MyBetsListActions,
  seenBetIds: readonly string[],
) {
  const { methods, runtimeEnv } = useDependencies();
  const dispatch = useStoreDispatch();
  const { fromRecord, toRecord, renewals } = records;

  const question = JSON.stringify([list, fromRecord, toRecord, renewals, useVisit()]);

  const betsBefore = useRef(records.bets);
  const { isLoading, ...answer } = useAnswerFor(question, {
    start() {
      betsBefore.current = records.bets;
      return methods[HostType.SB_API].getMyBets.fetch(
        runtimeEnv.getApiKey(ApiKey.QUORVEL),
        list.isSettled,
        ...getWantedRecords(records, list.isSettled),
        list.otherState,
        undefined,
        list.sortInstructions,
      );
    },
    onSuccess: (document: MyBetsDocument) =>
      dispatch(actions.receiveData(keepEnded(document, betsBefore.current, records.bets))),
    onFailure: () => dispatch(actions.receiveError()),
  });

  const leave = useEffectEvent(() => dispatch(actions.outdate(seenBetIds.at(-1))));
  useEffect(() => () => void leave(), []);

  return { ...answer, isLoading, isLoadingMore: isLoading && records.isLoadingBets };
}
