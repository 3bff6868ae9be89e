import { distinctUntilChanged, filter, map, merge, type Observable, skip, switchMap } from 'rxjs';
import type { Dependencies } from '#/app/dependencies';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { getNetworkStatus, isInBackground } from '#/config/session/sessionSelectors';
import { inBatches } from '#/services/http/requests';
import { interestedMarketsChangeIds, oddsBoostMarketsChangeIds } from '#/services/prices/marketIdBatches';
import type { PollingConfig } from '#/services/prices/pollingConfigResolver';
import {
  type MarketsAnswer,
  RECEIVE_MARKETS,
  RECEIVE_MARKETS_FAILED,
  receiveMarkets,
  ReceiveMarketSource,
} from '#/store/content/contentActions';
import { afterPause, apiCallToEffectAction } from '#/store/effects/apiCallToEffectAction';
import { askTogether } from '#/store/effects/askTogether';
import { DISPATCH, type EffectAction } from '#/store/effects/effectActions';
import { interestedPollingDataActions } from '#/store/polling/interestedPollingDataSlice';
import { APP_START } from '#/store/core/appStart';
import type { RootState } from '#/store/storeTypes';
import { replayOf } from '#/navigation/replay/replayOf';

export const PRICES_REPLAY_SOURCE = 'MarketPrices';

type Surroundings = Pick<Dependencies, 'store' | 'methods' | 'featureFlags' | 'runtimeEnv'>;
type Effects = Observable<EffectAction | EffectAction[]>;

/** Stores a price answer; markets that have closed leave the lists of what screens are interested in. */
export function actions(answer: MarketsAnswer): EffectAction[] {
  const effects: EffectAction[] = [{ type: DISPATCH, payload: receiveMarkets(answer, true, ReceiveMarketSource.SMP) }];
  if (answer.marketsIdsToRemove.length > 0) {
    const payload = interestedPollingDataActions.removeClosedMarkets(answer.marketsIdsToRemove);
    effects.push({ type: DISPATCH, payload });
  }
  return effects;
}

const changesOf = (store: Surroundings['store'], select: (state: RootState) => unknown) =>
  store.observe(select).pipe(distinctUntilChanged(), skip(1));

const pollFailed = (): EffectAction => ({ type: DISPATCH, payload: { type: RECEIVE_MARKETS_FAILED } });

/**
 * The prices of all that is on screen and on the betslip. A poll comes one interval after the first news of markets
 * since the last one, whoever brought them; its own answer keeps the loop going. Without markets to ask for it rests
 * until something starts it again, and in the background until the customer returns, who gets the prices of now.
 */
export function interestedMarketsChangesPolling$({ store, methods, featureFlags, runtimeEnv }: Surroundings): Effects {
  const { fetchSmp, getPollingConfig } = methods[HostType.SMP].getMarketPrices;
  const replay = replayOf(PRICES_REPLAY_SOURCE, { store, runtimeEnv });
  // With these flags a component asks for the new markets alone.
  const hasSelectionTriggers = !featureFlags.get(Flag.VORN_INTERESTED_MARKETS_SELECTION_OPTIMISATION);
  const hasAddTrigger = !featureFlags.get(Flag.VORN_INTERESTED_MARKETS_ADD_OPTIMISATION);
  const triggers = [
    APP_START,
    ...(hasSelectionTriggers ? [betslipActions.addToBetslip.type, betslipActions.toggleSelection.type] : []),
    ...(hasAddTrigger ? [interestedPollingDataActions.addMarkets.type] : []),
  ];
  const news = [RECEIVE_MARKETS, RECEIVE_MARKETS_FAILED].map((type) =>
    store.observe(type).pipe(afterPause(() => getPollingConfig().refreshTimeInMs)),
  );
  const returns = [isInBackground, getNetworkStatus].map((select) => changesOf(store, select));
  return merge(...triggers.map((type) => store.observe(type)), ...news, ...returns, replay.timeChanges()).pipe(
    filter(() => !replay.isFrozen() && !isInBackground(store.getState())),
    map(() => interestedMarketsChangeIds(store.getState(), getPollingConfig().batchSize)),
    filter((batches) => batches.length > 0),
    apiCallToEffectAction((batches) => fetchSmp(batches, true, replay.getHeaders()), actions, pollFailed, true),
  );
}

interface Poll {
  marketIds$: Observable<readonly string[]>;
  /** What one request asks for each. */
  toBatches(marketIds: readonly string[]): readonly (readonly string[])[];
  getConfig(): PollingConfig;
}

/** For the time of the betslip's subscriptions: its pause runs from its own answers, as pushed prices come all the time. */
function pollTogether({ store, methods, runtimeEnv }: Surroundings, poll: Poll): Effects {
  const { fetchSmp } = methods[HostType.SMP].getMarketPrices;
  const replay = replayOf(PRICES_REPLAY_SOURCE, { store, runtimeEnv });
  const ask = async (marketIds: readonly string[]) => {
    if (replay.isFrozen()) return [];
    try {
      return actions(await fetchSmp(poll.toBatches(marketIds), true, replay.getHeaders()).promise);
    } catch {
      return pollFailed();
    }
  };
  // Prices are asked for afresh when the network is back, and when they were recorded at another time.
  return merge(store.observe(APP_START), changesOf(store, getNetworkStatus), replay.timeChanges()).pipe(
    switchMap(() => poll.marketIds$.pipe(askTogether({ ask, getPauseInMs: () => poll.getConfig().refreshTimeInMs }))),
  );
}

/** The former prices of boosted odds, which change slowly: all in one request. */
export function interestedMarketsPollingOddsBoostHistory$(surroundings: Surroundings): Effects {
  const { store, methods } = surroundings;
  return pollTogether(surroundings, {
    marketIds$: store
      .observe(({ cache }) => cache.cmsContent.markets)
      .pipe(
        distinctUntilChanged(),
        map(() => oddsBoostMarketsChangeIds(store.getState())),
      ),
    toBatches: (marketIds) => [marketIds],
    getConfig: () => methods[HostType.SMP].getMarketPrices.getPriceHistoryPollingConfig(),
  });
}

/** Everything on screen, and the first price of what comes to the betslip: the service pushes changes only. */
export function interestedMarketsPollingWithBetSlip$(surroundings: Surroundings): Effects {
  const { store, methods } = surroundings;
  const getConfig = () => methods[HostType.SMP].getMarketPrices.getPollingConfig();
  return pollTogether(surroundings, {
    marketIds$: merge(
      store.observe(({ betslip }) => betslip.selections).pipe(distinctUntilChanged()),
      store.observe(({ interestedPollingData }) => interestedPollingData).pipe(distinctUntilChanged()),
      store.observe(isInBackground).pipe(distinctUntilChanged()),
    ).pipe(
      map(() => store.getState()),
      map((state) => (isInBackground(state) ? [] : interestedMarketsChangeIds(state, getConfig().batchSize).flat())),
    ),
    toBatches: (marketIds) => inBatches(marketIds, getConfig().batchSize),
    getConfig,
  });
}
