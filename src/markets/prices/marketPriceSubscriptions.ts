import { finalize, merge, Observable, type Subscription } from 'rxjs';
import * as v from 'valibot';
import { EventNames, LogLevel } from '#/analytics';
import type { EventName } from '#/analytics/catalogue/eventNames';
import type { Dependencies } from '#/app/dependencies';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { Flag } from '#/config/flags/flag';
import { userPlatform } from '#/config/platform/platformChecks';
import { appStateActions, QVAppStateStatus } from '#/navigation/model/appStateSlice';
import { betSlipMarketChangeIds } from '#/services/prices/marketIdBatches';
import { type MarketPriceRecord, toMarketSubscriptionResponse } from '#/services/prices/priceAnswers';
import { type MarketPriceClient, subscribeToMarketPrices } from '#/services/prices/realtime/marketPriceOperations';
import { errorReporting, Severity } from '#/shell/vendors/errorReporting';
import { type MarketsAnswer, receiveMarkets, ReceiveMarketSource } from '#/store/content/contentActions';
import { gatherPushes } from './pushedPrices';

export const SUBSCRIPTION_BATCH_SIZE = 350;

/** First the press on a price shows on its button. */
const TIME_OF_PRESS_IN_MS = 100;

const number = v.number();
const priceUpdate = v.object({
  id: v.string(),
  inplay: v.boolean(),
  marketId: v.string(),
  marketStatus: v.string(),
  runnerDetails: v.array(
    v.object({
      handicap: number,
      runnerStatus: v.string(),
      selectionId: number,
      winRunnerOdds: v.object({
        americanDisplayOdds: v.object({ americanOdds: number, americanOddsInt: number }),
        decimalDisplayOdds: v.object({ decimalOdds: number }),
        fractionalDisplayOdds: v.object({ denominator: number, numerator: number }),
        trueOdds: v.object({
          decimalOdds: v.object({ decimalOdds: number }),
          fractionalOdds: v.object({ denominator: number, numerator: number }),
        }),
      }),
    }),
  ),
});

type Surroundings = Pick<Dependencies, 'store' | 'featureFlags' | 'analytics' | 'region'>;

/** Nothing for an update that is beyond reading: the next ones still count. */
function toAnswer(update: MarketPriceRecord): MarketsAnswer | undefined {
  try {
    return toMarketSubscriptionResponse(update);
  } catch {
    return undefined;
  }
}

/** The betslip's prices as the service pushes them: renewed with the betslip, silent while nobody looks. */
export function interestedMarketsChangesSubscriptionBetSlip$(
  client: MarketPriceClient,
  surroundings: Surroundings,
): Observable<never> {
  const { store, featureFlags, analytics, region } = surroundings;
  const hasLogs = featureFlags.get(Flag.MIRTAL_SUBSCRIPTION_LOGS);
  const pushes = gatherPushes((answer) => store.dispatch(receiveMarkets(answer, true, ReceiveMarketSource.SMP)));
  let active: Subscription[] = [];
  let renewal: ReturnType<typeof setTimeout> | undefined;

  const report = (event: EventName, details: object) =>
    analytics.logDev(event, () => ({ region, platform: userPlatform, ...details }), LogLevel.ERROR);

  function reportMismatch(issues: [v.BaseIssue<unknown>, ...v.BaseIssue<unknown>[]], context: object) {
    const details = { region, platform: userPlatform, error: v.flatten(issues).nested, ...context };
    const { Error: level } = Severity;
    errorReporting.addBreadcrumb({ category: level, level, message: v.summarize(issues), data: details });
    errorReporting.captureException(new Error(EventNames.MARKET_PRICE_SUBSCRIPTION_UPDATE_ERROR));
    report(EventNames.MARKET_PRICE_SUBSCRIPTION_UPDATE_ERROR, details);
  }

  function receive(update: MarketPriceRecord, marketIds: string[][]) {
    const { issues } = v.safeParse(priceUpdate, update);
    if (issues) reportMismatch(issues, { marketIds, originalPayload: update });
    const answer = toAnswer(update);
    if (!answer) return;
    if (hasLogs && update.updatedAt) {
      const latency = Date.now() - Date.parse(update.updatedAt);
      const details = { marketId: update.marketId, region, platform: userPlatform, latency };
      analytics.logDev(EventNames.SUBSCRIPTION_LATENCY, () => details);
    }
    pushes.add(answer);
  }

  function end() {
    clearTimeout(renewal);
    for (const subscription of active) subscription.unsubscribe();
    active = [];
  }

  function renew() {
    const marketIds = betSlipMarketChangeIds(store.getState(), SUBSCRIPTION_BATCH_SIZE);
    end();
    active = subscribeToMarketPrices(client, marketIds, hasLogs).map((updates) =>
      updates.subscribe({
        next: ({ data }) => data?.onUpdateMarketPrice && receive(data.onUpdateMarketPrice, marketIds),
        error: (error: unknown) =>
          report(EventNames.MARKET_PRICE_SUBSCRIPTION_ERROR, { marketIds, error: String(error) }),
      }),
    );
  }

  function renewSoon() {
    clearTimeout(renewal);
    renewal = setTimeout(renew, TIME_OF_PRESS_IN_MS);
  }

  const { addToBetslip, removeSelection, removeMultipleSelections, toggleSelection, clearBetslip } = betslipActions;
  const betslipChanges = [addToBetslip, removeSelection, removeMultipleSelections, toggleSelection, clearBetslip];
  const changes$ = merge(...betslipChanges.map(({ type }) => store.observe(type)));
  const appStates$ = store.observe<ReturnType<typeof appStateActions.updateAppState>>(
    appStateActions.updateAppState.type,
  );

  return new Observable<never>((subscriber) => {
    const changes = changes$.subscribe(renewSoon);
    const appStates = appStates$.subscribe(({ payload }) => (payload === QVAppStateStatus.ACTIVE ? renew() : end()));
    subscriber.add(changes);
    subscriber.add(appStates);
    // The betslip of the last time: the app has come to the front before anybody listens here.
    if (store.getState().appState.status === QVAppStateStatus.ACTIVE) renew();
  }).pipe(
    finalize(() => {
      end();
      pushes.end();
    }),
  );
}
