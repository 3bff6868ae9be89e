import { catchError, defer, filter, map, merge, type Observable, of, repeat, switchMap, timer } from 'rxjs';
import type { Dependencies } from '#/app/dependencies';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import { interestedMarketsChangeIds, oddsBoostMarketsChangeIds } from '#/services/prices/marketIdBatches';
import {
  type MarketsAnswer,
  RECEIVE_MARKETS,
  RECEIVE_MARKETS_FAILED,
  receiveMarkets,
  ReceiveMarketSource,
} from '#/store/content/contentActions';
import { afterQuietTime, apiCallToEffectAction } from '#/store/effects/apiCallToEffectAction';
import { DISPATCH, type EffectAction } from '#/store/effects/effectActions';
import { interestedPollingDataActions } from '#/store/polling/interestedPollingDataSlice';
import { getRunnerInfos, getRunnerTrueDecimalOdds } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';
import { APP_START } from '#/store/core/appStart';
import { replayOf } from '#/navigation/replay/replayOf';

export const PRICES_REPLAY_SOURCE = 'MarketPrices';

const { addToBetslip, toggleSelection } = betslipActions;
const { addMarkets } = interestedPollingDataActions;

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

const pollFailed = (): EffectAction => ({ type: DISPATCH, payload: { type: RECEIVE_MARKETS_FAILED } });

interface Poll {
  /** The markets to ask for now, in the lists of one request each. */
  getBatches(state: RootState): string[][];
  getIntervalInMs(): number;
  /** Actions that start a poll at once. */
  triggers: readonly string[];
}

/**
 * A poll comes one interval after the latest news of markets, whoever brought them; its own answer keeps the loop
 * going. Without markets to ask for it rests until something starts it again.
 */
function pollPrices(
  { store, methods, runtimeEnv }: Surroundings,
  { getBatches, getIntervalInMs, triggers }: Poll,
): Effects {
  const { fetchSmp } = methods[HostType.SMP].getMarketPrices;
  const news = [RECEIVE_MARKETS, RECEIVE_MARKETS_FAILED].map((type) =>
    store.observe(type).pipe(afterQuietTime(getIntervalInMs)),
  );
  const replay = replayOf(PRICES_REPLAY_SOURCE, { store, runtimeEnv });
  return merge(...triggers.map((type) => store.observe(type)), ...news, replay.timeChanges()).pipe(
    filter(() => !replay.isFrozen()),
    map(() => getBatches(store.getState())),
    filter((batches) => batches.length > 0),
    apiCallToEffectAction((batches) => fetchSmp(batches, true, replay.getHeaders()), actions, pollFailed, true),
  );
}

/** The prices of all that is on screen and on the betslip. */
export function interestedMarketsChangesPolling$(surroundings: Surroundings): Effects {
  const { methods, featureFlags } = surroundings;
  const { getPollingConfig } = methods[HostType.SMP].getMarketPrices;
  // With these flags a component asks for the new markets alone.
  const hasSelectionTriggers = !featureFlags.get(Flag.VORN_INTERESTED_MARKETS_SELECTION_OPTIMISATION);
  const hasAddTrigger = !featureFlags.get(Flag.VORN_INTERESTED_MARKETS_ADD_OPTIMISATION);
  return pollPrices(surroundings, {
    getBatches: (state) => interestedMarketsChangeIds(state, getPollingConfig().batchSize),
    getIntervalInMs: () => getPollingConfig().refreshTimeInMs,
    triggers: [
      APP_START,
      ...(hasSelectionTriggers ? [addToBetslip.type, toggleSelection.type] : []),
      ...(hasAddTrigger ? [addMarkets.type] : []),
    ],
  });
}

/** The former prices of boosted odds, which change slowly: all in one request. */
export function interestedMarketsPollingOddsBoostHistory$(surroundings: Surroundings): Effects {
  const { getPriceHistoryPollingConfig } = surroundings.methods[HostType.SMP].getMarketPrices;
  return pollPrices(surroundings, {
    getBatches(state) {
      const ids = oddsBoostMarketsChangeIds(state);
      return ids.length > 0 ? [ids] : [];
    },
    getIntervalInMs: () => getPriceHistoryPollingConfig().refreshTimeInMs,
    triggers: [APP_START, addMarkets.type],
  });
}

/** Without its odds no wager can be typed for a selection. */
function hasUnpricedSelection(state: RootState): boolean {
  const infos = getRunnerInfos(state);
  return Object.keys(state.betslip.selections).some(
    (marketSelectionId) => getRunnerTrueDecimalOdds(infos, { marketSelectionId }) === undefined,
  );
}

/**
 * Beside the betslip's subscriptions: everything else on screen. The pause runs from its own answers, as every pushed
 * price would begin the wait anew.
 */
export function interestedMarketsPollingWithBetSlip$({ store, methods, runtimeEnv }: Surroundings): Effects {
  const { fetchSmp, getPollingConfig } = methods[HostType.SMP].getMarketPrices;
  const replay = replayOf(PRICES_REPLAY_SOURCE, { store, runtimeEnv });
  const poll = async (): Promise<EffectAction[]> => {
    const batches = interestedMarketsChangeIds(store.getState(), getPollingConfig().batchSize);
    if (batches.length === 0 || replay.isFrozen()) return [];
    return actions(await withTimeLimit(fetchSmp(batches, true, replay.getHeaders())));
  };
  const keepPolling = () =>
    defer(poll).pipe(
      catchError(() => of(pollFailed())),
      repeat({ delay: () => timer(getPollingConfig().refreshTimeInMs) }),
    );
  // The service pushes changes only: the first price of what a link has added, say, has to be asked for.
  const unpricedSelections$ = merge(store.observe(addToBetslip.type), store.observe(toggleSelection.type)).pipe(
    filter(() => hasUnpricedSelection(store.getState())),
  );
  return merge(
    store.observe(APP_START),
    store.observe(addMarkets.type),
    unpricedSelections$,
    replay.timeChanges(),
  ).pipe(switchMap(keepPolling));
}
