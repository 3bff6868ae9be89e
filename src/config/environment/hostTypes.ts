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
  /** Sessions, the customer, wallets. */
  ACCOUNT_API: 'ACCOUNT_API',
  /** Pages of the account site. */
  ACCOUNT_WEB: 'ACCOUNT_WEB',
  /** The betting assistant. */
  ZIB_WEB: 'ZIB_WEB',
  /** Content documents, the site's navigation data, placed bets. */
  SB_API: 'SB_API',
  /** Ready-made bets: popular parlays. */
  BOAPI: 'BOAPI',
  /** Live video. */
  BVP: 'BVP',
  /** Whether the customer may watch live video. */
  BVP_API: 'BVP_API',
  /** What operations write for a region. */
  CONFIG: 'CONFIG',
  /** Drawings of live games. */
  DATAVIZ: 'DATAVIZ',
  /** Pages laid out component by component. */
  GATEWAY_BASE_URL: 'GATEWAY_BASE_URL',
  /** Pages of promotions. */
  PROMO_HUB: 'PROMO_HUB',
  /** Partner promotions. */
  CPP_API: 'CPP_API',
  /** The bet builder's choices. */
  CTS: 'CTS',
  /** Cash-out quotes. */
  DQN: 'DQN',
  /** Pages of the experience service. */
  QVX: 'QVX',
  /** Event pages, players, box scores. */
  QVX_API: 'QVX_API',
  /** The same, under development. */
  QVX_API_DEV: 'QVX_API_DEV',
  /** Recorded answers, played back. */
  REPLAY_PROXY: 'REPLAY_PROXY',
  /** Live scores and statistics. */
  IPS: 'IPS',
  /** Bets followed on the lock screen. */
  LIVE_ACTIVITY: 'LIVE_ACTIVITY',
  /** Whether the site is closed. */
  MAINTENANCE: 'MAINTENANCE',
  /** Searches in the navigation data. */
  MGA: 'MGA',
  /** The same, for partner products. */
  MGASBPP: 'MGASBPP',
  /** Promotions and rewards. */
  PAPI: 'PAPI',
  /** Bets recommended right now. */
  PULSE: 'PULSE',
  /** Prices of the bet builder's bets. */
  QIB: 'QIB',
  /** The same, with the wager known. */
  QIB_BS: 'QIB_BS',
  /** Placement of the bet builder's bets. */
  QPB: 'QPB',
  /** Contents of the bet builder. */
  CHAPI: 'CHAPI',
  /** Refer a friend. */
  RAF: 'RAF',
  /** Cash out. */
  SCO: 'SCO',
  /** The search. */
  SEARCH_SERVICE: 'SEARCH_SERVICE',
  /** Season rankings, for tests. */
  SEASON_DATA_MOCK: 'SEASON_DATA_MOCK',
  /** The loyalty programme. */
  VELMORA: 'VELMORA',
  /** What can be bet on the betslip's selections, and at which price. */
  SIB: 'SIB',
  /** Market prices. */
  SMP: 'SMP',
  /** Placement of bets. */
  SPB: 'SPB',
  /** Saved bets. */
  SBS: 'SBS',
  /** The shared account site. */
  SS_ACCOUNT_DOMAIN: 'SS_ACCOUNT_DOMAIN',
  /** Statistics, for tests. */
  STATS_MOCK: 'STATS_MOCK',
  /** Whether anything answers at all. */
  STATUS: 'QUORVEL_STATUS',
  /** The bet builder, for tests. */
  OBP_MOCKS: 'OBP_MOCKS',
  /** Short links of shared bets. */
  SHARE_BET: 'SHARE_BET',
  /** The VIP programme. */
  VIP: 'VIP',
  /** What the customer likes to bet on again. */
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
