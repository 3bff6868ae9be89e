import { merge, type Observable } from 'rxjs';
import type { Dependencies } from '#/app/dependencies';
import { Flag } from '#/config/flags/flag';
import { MarketPriceGraphQLClient } from '#/services/prices/realtime/marketPriceOperations';
import type { EffectAction } from '#/store/effects/effectActions';
import {
  interestedMarketsChangesPolling$,
  interestedMarketsPollingOddsBoostHistory$,
  interestedMarketsPollingWithBetSlip$,
} from './marketPriceStreams';
import { interestedMarketsChangesSubscriptionBetSlip$ } from './marketPriceSubscriptions';

/** Prices by polling alone, or the betslip's by subscription with polling beside it. */
export function interestedMarketsChanges$(dependencies: Dependencies): Observable<EffectAction | EffectAction[]> {
  const { featureFlags, runtimeEnv, region, analytics, config } = dependencies;
  if (!featureFlags.get(Flag.MIRTAL_USE_SUBSCRIPTION_FOR_BETSLIP_WITH_POLLING)) {
    return interestedMarketsChangesPolling$(dependencies);
  }
  const client = MarketPriceGraphQLClient(runtimeEnv.target, region, analytics, config.runtimeConfig.country);
  return merge(
    interestedMarketsChangesSubscriptionBetSlip$(client, dependencies),
    interestedMarketsPollingWithBetSlip$(dependencies),
    interestedMarketsPollingOddsBoostHistory$(dependencies),
  );
}
