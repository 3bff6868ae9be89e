import { useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import { useVisit } from '#/config/rendering/useVisit';
import type { MyBetsDocument, SortInstruction } from '#/services/documents/myBets';
import { useAnswerFor } from '#/services/http/hooks/useAnswerFor';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { MyBetsListActions } from '../model/myBetsActions';

interface PageRequest {
  isSettled: boolean;
  /** Counted from 1. */
  fromRecord: number;
  toRecord: number;
  /**
   * Bets that ended stay on screen, but the service's open ones have moved up: the next page would pass over as many.
   */
  endedBets: number;
  /** Another region whose bets are wanted. */
  otherState?: string;
  sortInstructions?: SortInstruction;
}

/**
 * Asks for each page of bets that is wanted until it comes, and files it in the store. At the customer's return, and for
 * each further reason, it asks for all that has been loaded; the bets on screen stay until then.
 */
export function useGetMyBets({ endedBets, ...page }: PageRequest, actions: MyBetsListActions, reasonsToRenew = 0) {
  const { methods, runtimeEnv } = useDependencies();
  const dispatch = useStoreDispatch();
  const occasion = `${useVisit()} ${reasonsToRenew}`;
  const [latestOccasion, setLatestOccasion] = useState(occasion);
  const isRenewal = occasion !== latestOccasion;
  const isWhole = isRenewal || page.fromRecord === 1;
  const shift = isWhole ? 0 : endedBets;
  const fromRecord = isWhole ? 1 : page.fromRecord - shift;
  const toRecord = page.toRecord - shift;

  const { isLoading, ...answer } = useAnswerFor(JSON.stringify([{ ...page, fromRecord, toRecord }, occasion]), {
    start: () =>
      methods[HostType.SB_API].getMyBets.fetch(
        runtimeEnv.getApiKey(ApiKey.QUORVEL),
        page.isSettled,
        fromRecord,
        toRecord,
        page.otherState,
        undefined,
        page.sortInstructions,
      ),
    onSuccess(document: MyBetsDocument) {
      if (isRenewal) dispatch(actions.renew());
      setLatestOccasion(occasion);
      dispatch(actions.receiveData(document));
    },
    onFailure: () => dispatch(actions.receiveError()),
  });
  return { ...answer, isLoading, isLoadingMore: isLoading && !isWhole };
}
