/** The environment a build talks to; the launch property `runtimeEnv` carries one of these texts. */
export const EnvironmentFlag = {
  PROD: 'PROD',
  STAGING: 'STAGING',
  CERT: 'CERT',
  QA: 'QA',
  DEVSTACK: 'DEVSTACK',
  ACCTEST: 'ACCTEST',
  LOCAL_MOCKS: 'LOCAL_MOCKS',
  VESKO_LOCAL_MOCKS: 'VESKO_LOCAL_MOCKS',
} as const;
export type EnvironmentFlag = (typeof EnvironmentFlag)[keyof typeof EnvironmentFlag];

export const EnvironmentCountry = { USA: 'US', CANADA: 'CA' } as const;
export type EnvironmentCountry = (typeof EnvironmentCountry)[keyof typeof EnvironmentCountry];

/** The logical service roles. A request names its role, never an address. */
export const HostType = {
  ACCOUNT_API: 'ACCOUNT_API',
  ACCOUNT_WEB: 'ACCOUNT_WEB',
  ZIB_WEB: 'ZIB_WEB',
  SB_API: 'SB_API',
  BOAPI: 'BOAPI',
  BVP: 'BVP',
  BVP_API: 'BVP_API',
  CONFIG: 'CONFIG',
  DATAVIZ: 'DATAVIZ',
  GATEWAY_BASE_URL: 'GATEWAY_BASE_URL',
  PROMO_HUB: 'PROMO_HUB',
  CPP_API: 'CPP_API',
  CTS: 'CTS',
  DQN: 'DQN',
  QVX: 'QVX',
  QVX_API: 'QVX_API',
  QVX_API_DEV: 'QVX_API_DEV',
  REPLAY_PROXY: 'REPLAY_PROXY',
  IPS: 'IPS',
  LIVE_ACTIVITY: 'LIVE_ACTIVITY',
  MAINTENANCE: 'MAINTENANCE',
  MGA: 'MGA',
  MGASBPP: 'MGASBPP',
  PAPI: 'PAPI',
  PULSE: 'PULSE',
  QIB: 'QIB',
  QIB_BS: 'QIB_BS',
  QPB: 'QPB',
  CHAPI: 'CHAPI',
  RAF: 'RAF',
  SCO: 'SCO',
  SEARCH_SERVICE: 'SEARCH_SERVICE',
  SEASON_DATA_MOCK: 'SEASON_DATA_MOCK',
  VELMORA: 'VELMORA',
  SIB: 'SIB',
  SMP: 'SMP',
  SPB: 'SPB',
  SBS: 'SBS',
  SS_ACCOUNT_DOMAIN: 'SS_ACCOUNT_DOMAIN',
  STATS_MOCK: 'STATS_MOCK',
  STATUS: 'QUORVEL_STATUS',
  OBP_MOCKS: 'OBP_MOCKS',
  SHARE_BET: 'SHARE_BET',
  VIP: 'VIP',
  BIA: 'BIA',
} as const;
export type HostType = (typeof HostType)[keyof typeof HostType];

export const ApiKey = {
  QUORVEL: 'QUORVEL',
  BRAZE: 'BRAZE',
  SIFT: 'SIFT',
  OBP: 'OBP',
  AMPLITUDE: 'AMPLITUDE',
  AMPLITUDE_EXPERIMENT: 'AMPLITUDE_EXPERIMENT',
} as const;
export type ApiKey = (typeof ApiKey)[keyof typeof ApiKey];
