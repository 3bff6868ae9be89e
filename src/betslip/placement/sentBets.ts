import type { Dependencies } from '#/app/dependencies';
import { ApiKey, HostType } from '#/config/environment/hostTypes';
import { Multivariant } from '#/config/flags/multivariant';
import { getSportsbookRegion, getUserId } from '#/config/session/sessionSelectors';
import { selectRewardTokens } from '#/rewards/model/betRewardSelectors';
import type { PlaceBetDocument } from '#/services/betting/placeBetDocument';
import { PlaceBetRespCode } from '#/services/documents/betting';
import { MY_BETS_PARAMS, MY_BETS_RECORDS_BATCH } from '#/services/documents/myBets';
import type { MyBetDetails } from '#/services/documents/myBetRecords';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import { getSessionServerTimeOffset, shouldUseBonusFunds } from '#/store/session/sessionSelectors';
import type { BetNowSource } from '../model/betNowSource';
import type { AdditionalAnalytics } from '../model/placeBetMessage';
import type { BetDefinition } from '#/services/betting/betDefinitions';
import { findInListedBets } from './findInListedBets';
import type { PlacementOutcome } from './getBetFailureErrorCode';
import { type Attempt, createAttemptNotes } from './inquiry/attemptNotes';
import type { SentBets } from './inquiry/findOutcome';
import type { Finding } from './inquiry/inquiry';
import { separatePlacedBets } from './separatePlacedBets';

// What the services say of the bets that the betslip has sent.

export interface Placement {
  betDefinitions: readonly BetDefinition[];
  source: BetNowSource;
  additionalAnalytics: AdditionalAnalytics;
}
export type PlacementAnswer = PlaceBetDocument | Pick<PlacementOutcome, 'statusCode'>;

export const attemptNotes = createAttemptNotes<Placement>('betslip/unansweredBets');

export function createAttempt({ store }: Dependencies, customerRef: string, bets: Placement): Attempt<Placement> {
  const state = store.getState();
  return {
    customerRef,
    customerId: String(getUserId(state)),
    region: getSportsbookRegion(state),
    pressedAt: Date.now(),
    serverTimeOffset: getSessionServerTimeOffset(state) ?? 0,
    bets,
  };
}

const REQUEST_TIMEOUT = 408;

/** A service or a proxy that gives up doesn't say that the bets haven't been taken. */
function readFailure(error: unknown): Finding<PlacementAnswer> {
  const statusCode = (error as { status?: number } | undefined)?.status;
  const isUnanswered = statusCode === undefined || statusCode === REQUEST_TIMEOUT || statusCode >= 500;
  return isUnanswered ? { type: 'Silence' } : { type: 'Refused', answer: { statusCode } };
}

/** The service's clock and ours differ by some seconds. */
const CLOCK_TOLERANCE_IN_MS = 5_000;

export function createSentBets(dependencies: Dependencies, attempt: Attempt<Placement>): SentBets<PlacementAnswer> {
  const { store, methods, featureFlags, runtimeEnv } = dependencies;
  const { betDefinitions } = attempt.bets;
  const state = store.getState();
  const settings = {
    acceptLowerOdds: state.betslip.acceptLowerOdds,
    useBonusFunds: shouldUseBonusFunds(state),
    qvProEnabled: Boolean(featureFlags.get(Multivariant.FEZZA_QVPRO_PHASE_II)),
    rewards: selectRewardTokens(state),
  };

  function readAnswer(answer: PlaceBetDocument): Finding<PlacementAnswer> {
    if (separatePlacedBets(answer, betDefinitions)) return { type: 'Taken', answer };
    return answer.respCode === PlaceBetRespCode.NETWORK_FAILURE ? { type: 'Silence' } : { type: 'Refused', answer };
  }

  /** Newest first, up to the press. */
  async function listBetsSincePress(isSettled: boolean): Promise<MyBetDetails[]> {
    const pressedAt = attempt.pressedAt + attempt.serverTimeOffset - CLOCK_TOLERANCE_IN_MS;
    const isSincePress = ({ placedDate = '', settledDate = placedDate }: MyBetDetails) =>
      Date.parse(isSettled ? settledDate : placedDate) >= pressedAt;
    const newestFirst = { sortDirection: MY_BETS_PARAMS.DESC, sortParameter: MY_BETS_PARAMS.PLACEMENT_DATE };
    const found: MyBetDetails[] = [];
    for (let from = 1; ; from += MY_BETS_RECORDS_BATCH) {
      const to = from + MY_BETS_RECORDS_BATCH - 1;
      const apiKey = runtimeEnv.getApiKey(ApiKey.QUORVEL);
      const { getMyBets } = methods[HostType.SB_API];
      const page = getMyBets.fetch(apiKey, isSettled, from, to, attempt.region, undefined, newestFirst);
      const { bets, moreAvailable } = await withTimeLimit(page);
      const recent = bets.filter(isSincePress);
      found.push(...recent.filter(({ placedDate = '' }) => Date.parse(placedDate) >= pressedAt));
      if (!moreAvailable || recent.length < bets.length) return found;
    }
  }

  return {
    pressedAt: attempt.pressedAt,
    isNeeded: () => String(getUserId(store.getState())) === attempt.customerId,
    send() {
      const { acceptLowerOdds, useBonusFunds, qvProEnabled, rewards } = settings;
      const placing = methods[HostType.SPB].placeBet.fetch(
        betDefinitions,
        acceptLowerOdds,
        useBonusFunds,
        { qvProEnabled },
        attempt.customerRef,
        rewards,
      );
      return withTimeLimit(placing).then(readAnswer, readFailure);
    },
    async lookUp() {
      // Open ones first: a bet that is settled meanwhile moves to the list that is asked for next.
      const bets = [...(await listBetsSincePress(false)), ...(await listBetsSincePress(true))];
      const answer = findInListedBets(betDefinitions, bets);
      return answer ? { type: 'Taken', answer } : { type: 'Unlisted' };
    },
  };
}
