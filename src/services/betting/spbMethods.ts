import type { CancelTokenSource } from 'axios';
import { HostType } from '#/config/environment/hostTypes';
import type { HttpClient, ServiceResponse } from '../http/httpTypes';
import { requestsTo } from '../http/requests';
import { type BetDefinition, transformProfitBoostForSBPPayload } from './betDefinitions';
import { getPlaceBetDocument, type PlaceBetAnswer } from './placeBetDocument';
import { listAdaptiveTags, mapReceiptBrandingAndExclusivity, type RewardsById } from './receiptBranding';

/** Places the bets of the betslip. */
export function spbMethods(api: HttpClient) {
  const { post } = requestsTo(api, {
    host: HostType.SPB,
    requiresAuth: true,
    requiresApplicationKey: true,
    requiresGeoComply: true,
    requiresCohort: true,
  });
  return {
    placeBet: {
      fetch(
        betDefinitions: readonly BetDefinition[],
        acceptLowerOdds: boolean,
        useAvailableBonus: boolean,
        { qvProEnabled }: { qvProEnabled?: boolean },
        /** The same for a placement and its events: the service places a reference once. */
        customerRef: string,
        rewards: RewardsById,
        source?: CancelTokenSource,
      ) {
        const { transformedBetDefinitions, liveProfitBoostMap } = transformProfitBoostForSBPPayload(betDefinitions);
        const { brandingMap, exclusivityMap } = mapReceiptBrandingAndExclusivity(betDefinitions, rewards, qvProEnabled);
        const adaptiveTags = listAdaptiveTags(betDefinitions, rewards);
        return post(
          '/api/sports/fixedodds/transactional/v1/placeBet',
          {
            customerRef,
            acceptLowerOdds,
            useAvailableBonus,
            dryRun: false,
            betDefinitions: transformedBetDefinitions,
          },
          { needs: {}, source, isNeverGivenUp: true },
          (result: ServiceResponse<PlaceBetAnswer>) =>
            getPlaceBetDocument({
              result,
              liveProfitBoostMap,
              rewardBrandingMap: brandingMap,
              exclusivityMap,
              adaptiveTags,
            }),
        );
      },
    },
  };
}
