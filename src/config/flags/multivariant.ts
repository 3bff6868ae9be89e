/** Which competitions a feature serves; "*" stands for every one where the feature's own rule says so. */
interface ByCompetition<Competition> {
  supportedCompetitions?: readonly Competition[];
}
interface ByCompetitionId {
  supportedCompetitionIds?: readonly (number | string)[];
}
type Lookup<Value> = Readonly<Partial<Record<string, Value>>>;
/** Only read as on or off. */
type AnyPayload = Readonly<Record<string, unknown>>;

/** Experiments by name, with what callers read of their payload. It comes from outside: any member may be missing. */
export interface MultivariantPayloads {
  BRINDY_PROXY: AnyPayload;
  BRINDY_SPORT_PAGE_V2: { supportedEventTypeIds?: Lookup<unknown> };
  DDUI_EXPERIMENTATION_FLAGS: AnyPayload;
  DELVARIS_CUSTOM_CMS_PAGE_V2: { supportedCustomPageIds?: Lookup<unknown> };
  DRUMO_VANTRO_HUB_FLOATING_BUTTON: { value?: string; casinoVantroVariant?: string };
  /** Rules by the name of a core event. */
  FERNOS_EMIT_CORE_EVENTS: Lookup<readonly { logIdentifier: string; rateLimit?: number }[]>;
  /** Overrides by the id of a sidebar link. */
  FEZZA_MENU_ICONS_OVERWRITE: Lookup<{ iconId?: string; title?: string }>;
  FEZZA_QVPRO_PHASE_II: { sanity?: { cohort?: string } };
  /** The texts of a sweepstake promotion, checked where they are read. */
  FEZZA_SWEEP: AnyPayload;
  GROVA_H_20_MULTIVARIANT: { value?: string };
  OVERRIDE_DEFAULT_ROUTE: AnyPayload;
  /** From a competition's alias in lower case to its code on the explore page. */
  PLAYER_HEADSHOT_LINKING: { supportedCompetitions?: Lookup<string> };
  PLIM_PASS_THE_LEG_ADAPTIVE_POLLING_CONFIG: {
    minIntervalMilliseconds?: number;
    maxIntervalMilliseconds?: number;
    incrementStepMilliseconds?: number;
  };
  PLIM_PASS_THE_LEG_TERMS_AND_CONDITIONS_URL: { url?: string };
  /** Rules by betslip mode; `maxPayout` in dollars, valid for up to `betCount` wagered bets. */
  QUELTS_MAX_PAYOUT_CHECK: {
    betSlipVariant?: Lookup<{ enabled?: boolean; maxPayout?: number; betCount?: number }>;
  };
  SOLVA_ENABLE_RECENTLY_PLAYED_CASINO_MODULE: { value?: string };
  /** By competition in upper case. */
  TOSCO_BRINDY_STAR_PLAYER_CAROUSEL: { supportedCompetitions?: Lookup<unknown> };
  TRAVOK_EVENT_PAGE_MARKET_TEMPLATES: { supportedEventTypeIds?: readonly number[] };
  TRAVOK_EVENT_PAGE_MARKET_TEMPLATES_BASKETBALL: ByCompetitionId;
  TRAVOK_EVENT_PAGE_MARKET_TEMPLATES_FOOTBALL: ByCompetitionId;
  TRAVOK_NEW_DATAVIZ_AMERICAN_FOOTBALL_1_93: ByCompetition<number>;
  TRAVOK_NEW_DATAVIZ_BASKETBALL: ByCompetition<number>;
  /** What the drawn tracker shows of a competition: each record switches on what it lists. */
  TRAVOK_NEW_DATAVIZ_CONFIGS_2_107: {
    datavizConfigs?: readonly {
      competitionIds: readonly number[];
      config: Partial<Record<'animations' | 'tabs' | 'features', Readonly<Record<string, boolean>>>>;
    }[];
  };
  TRAVOK_NEW_EVENT_HEADER: ByCompetition<number | string> & { isNewEventHeader?: boolean; defaultPill?: string };
  TRAVOK_NEW_EVENT_PAGE_AMERICAN_FOOTBALL_2_100: ByCompetition<string>;
  TRAVOK_NEW_EVENT_PAGE_BASKETBALL_2_107: ByCompetition<string>;
  TRAVOK_PULSE_SGP_FIRST_2_109: ByCompetitionId;
  TRAVOK_PULSE_STRAIGHTS_FIRST_2_109: ByCompetitionId;
  TRAVOK_QUICK_BETS_MLB_2_117: { stats?: boolean; batterUpTemplate?: boolean };
  VESKO_CYOR_UI_UPDATE: AnyPayload;
  VESKO_ENABLE_NOTIFICATION_PERMISSIONS_SCREEN: AnyPayload;
  VORN_AMPLITUDE_FEATURE_FLAG_CACHING: {
    cacheExpirySeconds?: number;
    cacheBustKey?: string | number;
    applyOnRouteChange?: boolean;
  };
  VORN_DAL_SCORE: ByCompetition<string>;
  /** The flags that monitoring attaches to its reports. */
  VORN_NATIVE_DATADOG_RUM_GLOBAL_ATTRIBUTES_FLAGS_CONFIG: { flags?: readonly string[] };
  VORN_SGP_DIFF_PRICING_COHORTS: { cohortName?: string };
  VORN_STRAIGHTS_PARLAYS_DIFF_PRICING_COHORTS: { cohortName?: string };
  ZEP_DISABLED_CARD_TYPES: { disabledCardTypes?: readonly string[]; disabledSubCardTypes?: readonly string[] };
}

export type Multivariant = keyof MultivariantPayloads;

/** The experiments whose value is a payload, each valued by its name. */
export const Multivariant: { readonly [Name in Multivariant]: Name } = {
  BRINDY_PROXY: 'BRINDY_PROXY',
  BRINDY_SPORT_PAGE_V2: 'BRINDY_SPORT_PAGE_V2',
  DDUI_EXPERIMENTATION_FLAGS: 'DDUI_EXPERIMENTATION_FLAGS',
  DELVARIS_CUSTOM_CMS_PAGE_V2: 'DELVARIS_CUSTOM_CMS_PAGE_V2',
  DRUMO_VANTRO_HUB_FLOATING_BUTTON: 'DRUMO_VANTRO_HUB_FLOATING_BUTTON',
  FERNOS_EMIT_CORE_EVENTS: 'FERNOS_EMIT_CORE_EVENTS',
  FEZZA_MENU_ICONS_OVERWRITE: 'FEZZA_MENU_ICONS_OVERWRITE',
  FEZZA_QVPRO_PHASE_II: 'FEZZA_QVPRO_PHASE_II',
  FEZZA_SWEEP: 'FEZZA_SWEEP',
  GROVA_H_20_MULTIVARIANT: 'GROVA_H_20_MULTIVARIANT',
  OVERRIDE_DEFAULT_ROUTE: 'OVERRIDE_DEFAULT_ROUTE',
  PLAYER_HEADSHOT_LINKING: 'PLAYER_HEADSHOT_LINKING',
  PLIM_PASS_THE_LEG_ADAPTIVE_POLLING_CONFIG: 'PLIM_PASS_THE_LEG_ADAPTIVE_POLLING_CONFIG',
  PLIM_PASS_THE_LEG_TERMS_AND_CONDITIONS_URL: 'PLIM_PASS_THE_LEG_TERMS_AND_CONDITIONS_URL',
  QUELTS_MAX_PAYOUT_CHECK: 'QUELTS_MAX_PAYOUT_CHECK',
  SOLVA_ENABLE_RECENTLY_PLAYED_CASINO_MODULE: 'SOLVA_ENABLE_RECENTLY_PLAYED_CASINO_MODULE',
  TOSCO_BRINDY_STAR_PLAYER_CAROUSEL: 'TOSCO_BRINDY_STAR_PLAYER_CAROUSEL',
  TRAVOK_EVENT_PAGE_MARKET_TEMPLATES: 'TRAVOK_EVENT_PAGE_MARKET_TEMPLATES',
  TRAVOK_EVENT_PAGE_MARKET_TEMPLATES_BASKETBALL: 'TRAVOK_EVENT_PAGE_MARKET_TEMPLATES_BASKETBALL',
  TRAVOK_EVENT_PAGE_MARKET_TEMPLATES_FOOTBALL: 'TRAVOK_EVENT_PAGE_MARKET_TEMPLATES_FOOTBALL',
  TRAVOK_NEW_DATAVIZ_AMERICAN_FOOTBALL_1_93: 'TRAVOK_NEW_DATAVIZ_AMERICAN_FOOTBALL_1_93',
  TRAVOK_NEW_DATAVIZ_BASKETBALL: 'TRAVOK_NEW_DATAVIZ_BASKETBALL',
  TRAVOK_NEW_DATAVIZ_CONFIGS_2_107: 'TRAVOK_NEW_DATAVIZ_CONFIGS_2_107',
  TRAVOK_NEW_EVENT_HEADER: 'TRAVOK_NEW_EVENT_HEADER',
  TRAVOK_NEW_EVENT_PAGE_AMERICAN_FOOTBALL_2_100: 'TRAVOK_NEW_EVENT_PAGE_AMERICAN_FOOTBALL_2_100',
  TRAVOK_NEW_EVENT_PAGE_BASKETBALL_2_107: 'TRAVOK_NEW_EVENT_PAGE_BASKETBALL_2_107',
  TRAVOK_PULSE_SGP_FIRST_2_109: 'TRAVOK_PULSE_SGP_FIRST_2_109',
  TRAVOK_PULSE_STRAIGHTS_FIRST_2_109: 'TRAVOK_PULSE_STRAIGHTS_FIRST_2_109',
  TRAVOK_QUICK_BETS_MLB_2_117: 'TRAVOK_QUICK_BETS_MLB_2_117',
  VESKO_CYOR_UI_UPDATE: 'VESKO_CYOR_UI_UPDATE',
  VESKO_ENABLE_NOTIFICATION_PERMISSIONS_SCREEN: 'VESKO_ENABLE_NOTIFICATION_PERMISSIONS_SCREEN',
  VORN_AMPLITUDE_FEATURE_FLAG_CACHING: 'VORN_AMPLITUDE_FEATURE_FLAG_CACHING',
  VORN_DAL_SCORE: 'VORN_DAL_SCORE',
  VORN_NATIVE_DATADOG_RUM_GLOBAL_ATTRIBUTES_FLAGS_CONFIG: 'VORN_NATIVE_DATADOG_RUM_GLOBAL_ATTRIBUTES_FLAGS_CONFIG',
  VORN_SGP_DIFF_PRICING_COHORTS: 'VORN_SGP_DIFF_PRICING_COHORTS',
  VORN_STRAIGHTS_PARLAYS_DIFF_PRICING_COHORTS: 'VORN_STRAIGHTS_PARLAYS_DIFF_PRICING_COHORTS',
  ZEP_DISABLED_CARD_TYPES: 'ZEP_DISABLED_CARD_TYPES',
};

const names = new Set<string>(Object.keys(Multivariant));
export const isMultivariant = (key: string): key is Multivariant => names.has(key);
