/*
 * Holds the address of each service role by country and environment, as templates. A remote
 * address is the role's label, the environment's prefix and the country's domain in that order;
 * dev stacks then replace some of them with proxied addresses, and the mock environments take
 * theirs from the mock server. The placeholders for region, product and stack name are left
 * standing here, so a template must be resolved before a request can use it.
 */
import { optionalSetting, requiredSetting, type SettingName } from '#/config/settings/settings';
import { builtWhenAsked } from './builtWhenAsked';
import { EnvironmentCountry, EnvironmentFlag, HostType } from './hostTypes';
import { buildLocalMocksHosts, getMockServiceAddressInState } from './mockServer';
import { DEVSTACK_PROXY_HOSTS } from './proxyHosts';

/**
 * The label of each role's host. "{STATE}" stands for the betting region in lower case, "{PRODUCT}" for the product
 * whose account pages are meant.
 */
const HOST_LABELS: Record<Exclude<HostType, typeof HostType.REPLAY_PROXY>, string> = {
  [HostType.ACCOUNT_API]: 'api.account',
  [HostType.ACCOUNT_WEB]: 'account.{STATE}.{PRODUCT}',
  [HostType.ZIB_WEB]: 'zib',
  [HostType.SB_API]: 'content.{STATE}',
  [HostType.BOAPI]: 'opportunities',
  [HostType.BVP]: 'video',
  [HostType.BVP_API]: 'api.video',
  [HostType.CONFIG]: 'config',
  [HostType.DATAVIZ]: 'dataviz',
  [HostType.GATEWAY_BASE_URL]: 'gateway',
  [HostType.PROMO_HUB]: 'promotions-hub',
  [HostType.CPP_API]: 'cpp',
  [HostType.CTS]: 'choices',
  [HostType.DQN]: 'dqn.{STATE}',
  [HostType.QVX]: 'explore',
  [HostType.QVX_API]: 'api.explore',
  [HostType.QVX_API_DEV]: 'api-dev.explore',
  [HostType.IPS]: 'ips.{STATE}',
  [HostType.LIVE_ACTIVITY]: 'live-activity',
  [HostType.MAINTENANCE]: 'maintenance',
  [HostType.MGA]: 'mga.{STATE}',
  [HostType.MGASBPP]: 'mgasbpp.{STATE}',
  [HostType.PAPI]: 'promotions',
  [HostType.PULSE]: 'pulse',
  [HostType.QIB]: 'qib',
  [HostType.QIB_BS]: 'qib.{STATE}',
  [HostType.QPB]: 'qpb.{STATE}',
  [HostType.CHAPI]: 'experiences',
  [HostType.RAF]: 'refer',
  [HostType.SCO]: 'sco.{STATE}',
  [HostType.SEARCH_SERVICE]: 'search',
  [HostType.SEASON_DATA_MOCK]: 'season-data-mock',
  [HostType.VELMORA]: 'velmora',
  [HostType.SIB]: 'sib.{STATE}',
  [HostType.SMP]: 'smp.{STATE}',
  [HostType.SPB]: 'spb.{STATE}',
  [HostType.SBS]: 'saved-bets',
  [HostType.SS_ACCOUNT_DOMAIN]: 'self-service.account',
  [HostType.STATS_MOCK]: 'stats-mock',
  [HostType.STATUS]: 'status',
  [HostType.OBP_MOCKS]: 'choices-mock',
  [HostType.SHARE_BET]: 'share',
  [HostType.VIP]: 'vip',
  [HostType.BIA]: 'bet-again',
};

/** What stands before the country's domain in the hosts of an environment. */
export const DOMAIN_PREFIXES = {
  [EnvironmentFlag.PROD]: '',
  [EnvironmentFlag.STAGING]: 'staging.',
  [EnvironmentFlag.CERT]: 'cert.',
  [EnvironmentFlag.QA]: 'qa.',
  [EnvironmentFlag.ACCTEST]: 'acctest.',
  [EnvironmentFlag.DEVSTACK]: '{DEVSTACK_NAME}.devstack.',
} as const;
/**
 * Only environments with a prefix can be built from labels. The two mock environments have none,
 * so the compiler refuses them in remoteHosts.
 */
type RemoteEnvironment = keyof typeof DOMAIN_PREFIXES;

export type EnvironmentHosts = Readonly<Record<EnvironmentFlag, Record<HostType, string>>>;

function remoteHosts(environment: RemoteEnvironment, domain: string): Record<HostType, string> {
  const hosts = Object.entries(HOST_LABELS).map(([role, label]) => [
    role,
    `https://${label}.${DOMAIN_PREFIXES[environment]}${domain}`,
  ]);
  // The proxy of recorded sessions is a tool of its own, one for every environment.
  return { ...Object.fromEntries(hosts), [HostType.REPLAY_PROXY]: optionalSetting('REPLAY_PROXY_HOST') };
}

/** A stack passes most roles on itself; a role whose build setting is unset keeps its own host. */
function devstackHosts(domain: string): Record<HostType, string> {
  // The origin still contains {DEVSTACK_NAME}, so the proxied addresses need the same filling in
  // as the others.
  const origin = `https://${DOMAIN_PREFIXES.DEVSTACK}${domain}`;
  // Empty addresses must go before the spread below, or they would overwrite the role's own host
  // with nothing. What remains is either a path on the stack, which gets the origin in front, or a
  // whole address that is used as it is.
  const proxied = Object.entries(DEVSTACK_PROXY_HOSTS).filter(([, address]) => address);
  return {
    ...remoteHosts('DEVSTACK', domain),
    ...Object.fromEntries(
      proxied.map(([role, address]) => [role, address.startsWith('/') ? origin + address : address]),
    ),
  };
}

/**
 * The domain is read at once for both countries while the module loads, so a US build needs the
 * Canadian domain set as well. The hosts themselves are passed on as functions.
 */
function countryHosts(domainSetting: SettingName): EnvironmentHosts {
  const domain = requiredSetting(domainSetting);
  function mockHosts() {
    // These roles carry the region in their mock path, for instance /SPB/state-{STATE}. They go in
    // as overrides and so replace the plain /SPB that the flag "true" below gives each role.
    const inState = [HostType.ACCOUNT_API, HostType.SB_API, HostType.SIB, HostType.SPB];
    return buildLocalMocksHosts(
      Object.fromEntries(inState.map((role) => [role, getMockServiceAddressInState(role)])),
      true,
    );
  }
  return builtWhenAsked({
    PROD: () => remoteHosts('PROD', domain),
    STAGING: () => remoteHosts('STAGING', domain),
    CERT: () => remoteHosts('CERT', domain),
    QA: () => remoteHosts('QA', domain),
    ACCTEST: () => remoteHosts('ACCTEST', domain),
    DEVSTACK: () => devstackHosts(domain),
    LOCAL_MOCKS: mockHosts,
    VESKO_LOCAL_MOCKS: mockHosts,
  });
}

/** Host templates by country, environment and role. */
export const DEFAULT_ENVIRONMENT_HOSTS: Record<EnvironmentCountry, EnvironmentHosts> = {
  [EnvironmentCountry.USA]: countryHosts('USA_DOMAIN'),
  [EnvironmentCountry.CANADA]: countryHosts('CANADA_DOMAIN'),
};
