import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { createServiceMethods } from './createServiceMethods';
import type { HttpClient, OperationHandle } from './http/httpTypes';

type Operation = (...request: unknown[]) => OperationHandle;

beforeEach(() => {
  vi.useFakeTimers();
  globalThis.QVFeatureFlags = createTestFlags({});
});
afterEach(() => void vi.useRealTimers());

const leg = { marketId: '1.1', selectionId: 1 };
const send = vi.fn();
/** Of the operations that can't do with ids alone. */
const requests: Readonly<Record<string, readonly unknown[]>> = {
  'CTS.getChoicesStatus': [['c1']],
  'DQN.getBetTokens.fetch': [['1']],
  'DQN.validateEligibility.fetch': [['1.1']],
  'GATEWAY_BASE_URL.getDataDrivenContent.fetch': ['/homepage', undefined, undefined, { content: [] }],
  'GATEWAY_BASE_URL.getDataDrivenContent.fetchAhead': ['/homepage', undefined, undefined, { content: [] }],
  'IPS.getLiveStats.fetch': ['k', [[7]]],
  'SB_API.getInPlayContent.fetch': [{ sportsbookRegion: 'NJ' }],
  'SBS.addSharedBetLeg.fetch': ['7', { parts: [leg] }],
  'SIB.getImplyBetsData.fetch': [(_request: unknown, { data }: { data: unknown }) => data, []],
  'SIB.getImplyBetsDataForEditedBettingOpportunity.fetch': [[leg]],
  'SIB.getImplyBetsDataForSavedBets.fetch': [() => ({ betslipDocument: {} }), { 7: { betLegs: [] } }],
  'SMP.getMarketPrices.fetchGraphql': [[['1.1']], { query: send }],
  'SMP.getMarketPrices.fetchSmp': [[['1.1']]],
  'SPB.placeBet.fetch': [[], false, false, {}, 'ref', {}],
};
const ids = ['7', 'NJ', 'NJ'];

/** With the path by which callers reach them. */
function listOperations(methods: object, path = ''): [string, Operation][] {
  return Object.entries(methods).flatMap(([name, member]: [string, object | Operation]) =>
    typeof member === 'function' ? [[path + name, member as Operation]] : listOperations(member, `${path}${name}.`),
  );
}

/** Of these a success needn't say more. */
const commands = [
  'GATEWAY_BASE_URL.getLiveCount.fetch',
  'PAPI.qvProOptIn.fetch',
  'REPLAY_PROXY.discoveryUtc.fetch',
  'REPLAY_PROXY.discoveryEvents.fetch',
  'REPLAY_PROXY.discoveryStubs.fetch',
  'SBS.saveBet.fetch',
  'SBS.deleteSavedBet.fetch',
  'SBS.deleteSavedBetLeg.fetch',
  'VIP.setVipAttestation.fetch',
];
/** There may be nothing, or nothing of what a full answer would say. */
const mayBeEmpty = {
  'an empty list': [
    'IPS.getCouponStatsEventIds.fetch',
    'IPS.getLiveStats.fetch',
    'QVX_API.getVideoStreamDetails.fetch',
    'SBS.getSharedBets.fetch',
    'SMP.getMarketPrices.fetchSmp',
  ],
  'an empty record': [
    'ACCOUNT_API.getConnectionInfo.fetch',
    'BOAPI.getBettingOpportunities',
    'BOAPI.getHubOpportunities',
    'BOAPI.getTrendingLegs',
    'BVP_API.getUserDetails.fetch',
    'CHAPI.getEventsStatusDelta',
    'CHAPI.validateChoiceStatuses',
    'CHAPI.validateChoiceStatusesCached',
    'CONFIG.getStaticConfig.fetch',
    'CONFIG.getPollingConfig.fetch',
    'DQN.getBetTokens.fetch',
    'DQN.getBetQuotes.fetch',
    'DQN.getEligibleBets.fetch',
    'DQN.validateEligibility.fetch',
    'LIVE_ACTIVITY.subscribe.fetch',
    'MAINTENANCE.getMaintenanceMode.fetch',
    'PAPI.getQvProCheckoutUrl.fetch',
    'QPB.placeObpBet',
    'QVX_API.getScore.fetch',
    'QVX_API.getPlayByPlays.fetchAll',
    'QVX_API.getPlayByPlays.fetchCurrent',
    'QVX_API.getEventPageScore.fetch',
    'QVX_API.getMediaTypes.fetch',
    'SB_API.getInPlayCounter.fetch',
    'SCO.requestCashout.fetch',
    'SPB.placeBet.fetch',
  ],
};

const answers = {
  null: null,
  'an empty record': {},
  'an empty list': [],
  'a text': 'OK',
  'an error record': { errorCode: 'UNAVAILABLE', message: 'Try again later' },
  'a record with an error': { error: 'Try again later' },
};

test('what isn’t an answer to the question fails, whatever was asked', async () => {
  const api: HttpClient = { get: send, post: send, delete: send, request: send };
  const { [HostType.QVX_API_DEV]: _sameAsLive, ...methods } = createServiceMethods(api, {
    region: 'NJ',
    resolvePollingConfig: (_host, _name, config) => config,
    analytics: { logDev: () => undefined },
  });
  const readable: Record<string, string[]> = {};
  for (const [name, operation] of listOperations(methods)) {
    const taken: string[] = [];
    for (const [kind, data] of Object.entries(answers)) {
      send.mockReset().mockResolvedValue({ status: 200, data, headers: {}, config: {} });
      const handle = operation(...(requests[name] ?? ids));
      if (!handle.promise) continue;
      const isTaken = handle.promise.then(
        // Some tell of a failure as of any other result.
        (result) => (result as { isSuccess?: boolean } | undefined)?.isSuccess !== false,
        () => false,
      );
      await vi.runAllTimersAsync();
      const hasSucceeded = await isTaken;
      expect(send, name).toHaveBeenCalled();
      if (hasSucceeded) taken.push(kind);
    }
    if (taken.length > 0) (readable[taken.join(', ')] ??= []).push(name);
  }
  expect(readable).toEqual({
    ...mayBeEmpty,
    'null, an empty record, an empty list, a text': commands,
    [Object.keys(answers).join(', ')]: ['QUORVEL_STATUS.getNetworkStatusCheck.fetch'],
  });
});
