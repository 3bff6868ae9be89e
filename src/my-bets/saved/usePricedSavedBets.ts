import { useEffect, useEffectEvent } from 'react';
import { getBetslipDocument } from '#/betslip/model/document/getBetslipDocument';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { marketFetcher } from '#/markets/selections/references/fetchMarkets';
import type { SavedBetPricing, SavedBetRow } from '#/services/betting/savedBetRows';
import type { ImplyBetLeg } from '#/services/betting/sibMethods';
import { type ImplyBetsAnswer, PRICEPOLICY } from '#/services/documents/implyBets';
import { useAPI } from '#/services/http/hooks/useAPI';
import { getEventName } from '#/store/content/contentNames';
import { getMarket } from '#/store/content/marketSelectors';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { getSavedBets, getSavedContent, saveBetActions } from '../model/savedBetsSlice';

/** The price of one saved bet, with the names of what it is on. */
function getImplyBetsResponseForSavedBets(
  body: { betLegs: ImplyBetLeg[] },
  response: { data?: ImplyBetsAnswer },
  state: RootState,
): SavedBetPricing {
  const runners = (response.data?.winRunnerOdds ?? []).map(({ runner }) => runner);
  const eventNames = runners.flatMap(({ marketId }) => {
    const eventId = getMarket(state, marketId)?.eventId;
    return eventId ? [[marketId, getEventName(state, eventId)]] : [];
  });
  return {
    betslipDocument: getBetslipDocument(body, response, state, true),
    runnersWithHandicaps: runners,
    marketEventNames: Object.fromEntries(eventNames),
  };
}

/** The bets that are kept on the device, priced anew each time that they are shown or have changed. */
export function usePricedSavedBets() {
  const { store, methods } = useDependencies();
  const savedContent = useStateSelector(getSavedContent);
  const { data, error, isErrored, isSuccess, makeRequest, cancelRequest } = useAPI<Record<string, SavedBetRow[]>>();
  const isEmpty = Object.keys(savedContent).length === 0;

  /** Of a game that began long ago the app may know no more than the ids of its selections. */
  async function fetchNames() {
    const marketIds = Object.values(savedContent).flatMap(({ betLegs }) =>
      betLegs.flatMap(({ betRunners }) => betRunners.map(({ runner }) => runner.marketId)),
    );
    const unknown = marketIds.filter((marketId) => !getMarket(store.getState(), marketId));
    if (unknown.length > 0) await store.dispatch(marketFetcher([...new Set(unknown)]));
  }
  async function price(isWanted = () => true) {
    if (isEmpty) return;
    await fetchNames();
    if (!isWanted()) return;
    void makeRequest(() =>
      methods[HostType.SIB].getImplyBetsDataForSavedBets.fetch(
        (body, response) => getImplyBetsResponseForSavedBets(body, response, store.getState()),
        savedContent,
        PRICEPOLICY.SUGGESTED,
      ),
    );
  }
  const priceAtChange = useEffectEvent(price);
  const stop = useEffectEvent(() => cancelRequest());
  useEffect(() => {
    let isWanted = true;
    void priceAtChange(() => isWanted);
    return () => {
      isWanted = false;
      stop();
    };
  }, [savedContent]);
  // Once: a bet that has been placed or removed since would be back with its old price.
  useWhenOpened(data, (bets: Record<string, SavedBetRow[]>) => {
    if (Object.keys(bets).length > 0) store.dispatch(saveBetActions.saveBets(bets));
  });

  return {
    rows: useStateSelector(getSavedBets),
    isLoading: !isEmpty && !isErrored && !isSuccess,
    error,
    refetch: () => void price(),
  };
}
