/*
 * Gathers the operations of all service modules into one object, keyed by the host role that
 * answers them. Every factory gets the same HTTP client, and a few also take something from the
 * surroundings of the container. The reporter for odd entries is set before any factory runs, so
 * it is in place when the first answer is read.
 */
import { HostType } from '#/config/environment/hostTypes';
import { errorReporting, Severity } from '#/shell/vendors/errorReporting';
import { accountApiMethods } from './account/accountApiMethods';
import { chapiMethods } from './betBuilder/chapiMethods';
import { ctsMethods, qibMethods, qpbMethods } from './betBuilder/choiceMethods';
import { sibMethods } from './betting/sibMethods';
import { spbMethods } from './betting/spbMethods';
import { dqnMethods } from './cashOut/dqnMethods';
import { scoMethods } from './cashOut/scoMethods';
import { configurationMethods, quorvelStatusMethods } from './configuration/configurationMethods';
import { contentMethods } from './content/contentMethods';
import { dataDrivenUiMethods } from './content/gatewayMethods';
import { biaMethods, bvpMethods, shareBetMethods, vipMethods } from './customer/customerMethods';
import { tellOfOddEntries } from './documents/readAnswer';
import type { HttpClient } from './http/httpTypes';
import type { DeveloperLog } from './opportunities/buildCards';
import { bettingOpportunities } from './opportunities/opportunityMethods';
import type { PollingConfigResolver } from './prices/pollingConfigResolver';
import { smpMethods } from './prices/smpMethods';
import { papiMethods } from './promotions/papiMethods';
import { liveActivityMethods, pulseMethods } from './pulse/pulseMethods';
import { qvxMethods } from './liveData/qvxMethods';
import { replayMethods } from './replay/replayMethods';
import { savedBetMethods } from './savedBets/savedBetMethods';
import { mgaMethods } from './search/facetMethods';
import { searchMethods } from './search/searchMethods';
import { sharedBetsMethods } from './sharedBets/sharedBetsMethods';
import { ipsMethods, maintenanceMethods } from './statistics/ipsMethods';

/**
 * What some factories need besides the HTTP client. The region is fixed when the methods are
 * built, so another region needs another call of `createServiceMethods`.
 */
interface Surroundings {
  /** That the container is built for. */
  region: string;
  /**
   * Handed on to the `SMP` prices as it is; nothing is resolved while the methods are built.
   */
  resolvePollingConfig: PollingConfigResolver;
  /**
   * Goes to the betting opportunities alone, which is why the type is their narrow `DeveloperLog`.
   */
  analytics: DeveloperLog;
}

/** Every service operation, by the role that answers it. Built once, with the dependency container. */
export function createServiceMethods(api: HttpClient, { region, resolvePollingConfig, analytics }: Surroundings) {
  // Odd entries are reported as warnings, not thrown, so this callback doesn't stop whoever reads
  // the answer.
  tellOfOddEntries((message) => errorReporting.captureMessage(message, Severity.Warning));
  // Built once and held in a constant because two roles below share it. Calling the factory for
  // each role would give two separate sets of live data methods.
  const liveData = qvxMethods(api, region);
  // The keys are values of `HostType` and have to differ, since of two equal keys the later would
  // silently win. The same goes for names within `SBS`, where two factories are spread into one
  // object and `sharedBetsMethods` comes last.
  return {
    [HostType.ACCOUNT_API]: accountApiMethods(api),
    [HostType.BIA]: biaMethods(api),
    [HostType.BOAPI]: bettingOpportunities(api, analytics),
    [HostType.BVP_API]: bvpMethods(api),
    [HostType.CHAPI]: chapiMethods(api),
    [HostType.CONFIG]: configurationMethods(api),
    [HostType.CTS]: ctsMethods(api),
    [HostType.DQN]: dqnMethods(api),
    [HostType.GATEWAY_BASE_URL]: dataDrivenUiMethods(api),
    [HostType.IPS]: ipsMethods(api),
    [HostType.LIVE_ACTIVITY]: liveActivityMethods(api),
    [HostType.MAINTENANCE]: maintenanceMethods(api),
    [HostType.MGA]: mgaMethods(api),
    [HostType.PAPI]: papiMethods(api),
    [HostType.PULSE]: pulseMethods(api),
    [HostType.QIB]: qibMethods(api),
    [HostType.QPB]: qpbMethods(api),
    [HostType.QVX_API]: liveData,
    [HostType.QVX_API_DEV]: liveData,
    [HostType.REPLAY_PROXY]: replayMethods(api),
    [HostType.SB_API]: contentMethods(api),
    [HostType.SBS]: { ...savedBetMethods(api), ...sharedBetsMethods(api) },
    [HostType.SCO]: scoMethods(api),
    [HostType.SEARCH_SERVICE]: searchMethods(api),
    [HostType.SHARE_BET]: shareBetMethods(api),
    [HostType.SIB]: sibMethods(api),
    [HostType.SMP]: smpMethods(api, resolvePollingConfig),
    [HostType.SPB]: spbMethods(api),
    [HostType.STATUS]: quorvelStatusMethods(api),
    [HostType.VIP]: vipMethods(api),
  };
}
