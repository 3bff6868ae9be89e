import { Multivariant, type MultivariantPayloads } from '../multivariant';
import { BetReceiptCasinoModuleVariant, CYORCardVariant, H20MultiVariants, VantroHubFeatures } from '../variants';

/** For experiments that are only read as on or off. */
const ON = { value: 'on' } as const;

/** Soccer, tennis, American football, baseball, basketball and ice hockey, by the content service's ids. */
const MAIN_SPORTS = [1, 2, 6423, 7511, 7522, 7524];

/**
 * What holds without an experiment: the current, complete design of each feature. Off are the ones that mean nothing
 * without the experiment service (campaign texts, page ids, price cohorts) and those that change nothing when on.
 */
export const PRODUCTION_MULTIVARIANTS: { readonly [Name in Multivariant]: MultivariantPayloads[Name] | false } = {
  [Multivariant.BRINDY_PROXY]: ON,
  [Multivariant.BRINDY_SPORT_PAGE_V2]: {
    supportedEventTypeIds: Object.fromEntries(MAIN_SPORTS.map((eventTypeId) => [eventTypeId, true])),
  },
  [Multivariant.DDUI_EXPERIMENTATION_FLAGS]: false,
  // The content service's page ids differ from environment to environment.
  [Multivariant.DELVARIS_CUSTOM_CMS_PAGE_V2]: false,
  [Multivariant.DRUMO_VANTRO_HUB_FLOATING_BUTTON]: {
    value: VantroHubFeatures.CASINO_GAMES,
    casinoVantroVariant: 'control',
  },
  // Only while events of the native core are under investigation.
  [Multivariant.FERNOS_EMIT_CORE_EVENTS]: false,
  [Multivariant.FEZZA_MENU_ICONS_OVERWRITE]: false,
  [Multivariant.FEZZA_QVPRO_PHASE_II]: { sanity: {} },
  // A campaign: the experiment brings its texts.
  [Multivariant.FEZZA_SWEEP]: false,
  [Multivariant.GROVA_H_20_MULTIVARIANT]: { value: H20MultiVariants.PERSONALIZED },
  [Multivariant.OVERRIDE_DEFAULT_ROUTE]: false,
  [Multivariant.PLAYER_HEADSHOT_LINKING]: {
    supportedCompetitions: { mlb: 'MLB', nba: 'NBA', nfl: 'NFL', nhl: 'NHL' },
  },
  // The feature's own intervals and address hold.
  [Multivariant.PLIM_PASS_THE_LEG_ADAPTIVE_POLLING_CONFIG]: false,
  [Multivariant.PLIM_PASS_THE_LEG_TERMS_AND_CONDITIONS_URL]: false,
  [Multivariant.QUELTS_MAX_PAYOUT_CHECK]: {
    betSlipVariant: {
      STRAIGHTS: { enabled: true, maxPayout: 250_000, betCount: 1 },
      CLOSED: { enabled: true, maxPayout: 250_000, betCount: 1 },
    },
  },
  [Multivariant.SOLVA_ENABLE_RECENTLY_PLAYED_CASINO_MODULE]: { value: BetReceiptCasinoModuleVariant.RECENTLY_PLAYED },
  [Multivariant.TOSCO_BRINDY_STAR_PLAYER_CAROUSEL]: {
    supportedCompetitions: { MLB: true, NBA: true, NFL: true, NHL: true },
  },
  [Multivariant.TRAVOK_EVENT_PAGE_MARKET_TEMPLATES]: { supportedEventTypeIds: MAIN_SPORTS },
  [Multivariant.TRAVOK_EVENT_PAGE_MARKET_TEMPLATES_BASKETBALL]: { supportedCompetitionIds: ['*'] },
  [Multivariant.TRAVOK_EVENT_PAGE_MARKET_TEMPLATES_FOOTBALL]: { supportedCompetitionIds: ['*'] },
  // Professional leagues, then college. The content service has an id for each season and stage.
  [Multivariant.TRAVOK_NEW_DATAVIZ_AMERICAN_FOOTBALL_1_93]: {
    supportedCompetitions: [
      12282733, 11379418, 11212658, 11432305, 512770, 12529073, 12547847, 12276761, 12623176, 12519209, 12499358,
      12496130,
    ],
  },
  [Multivariant.TRAVOK_NEW_DATAVIZ_BASKETBALL]: {
    supportedCompetitions: [
      10547864, 11530660, 11384181, 11369949, 512045, 11295025, 11439504, 511533, 505654, 10861937, 12683758, 12683760,
      12274457, 531669,
    ],
  },
  // Without it the visualisation shows all that it can.
  [Multivariant.TRAVOK_NEW_DATAVIZ_CONFIGS_2_107]: false,
  [Multivariant.TRAVOK_NEW_EVENT_HEADER]: { isNewEventHeader: true, supportedCompetitions: ['*'] },
  [Multivariant.TRAVOK_NEW_EVENT_PAGE_AMERICAN_FOOTBALL_2_100]: {
    supportedCompetitions: ['nfl', 'ncaa-football', 'college-football'],
  },
  [Multivariant.TRAVOK_NEW_EVENT_PAGE_BASKETBALL_2_107]: { supportedCompetitions: ['*'] },
  // Two orders that exclude each other; the service's own holds.
  [Multivariant.TRAVOK_PULSE_SGP_FIRST_2_109]: false,
  [Multivariant.TRAVOK_PULSE_STRAIGHTS_FIRST_2_109]: false,
  [Multivariant.TRAVOK_QUICK_BETS_MLB_2_117]: { stats: true, batterUpTemplate: true },
  [Multivariant.VESKO_CYOR_UI_UPDATE]: { value: CYORCardVariant.UPDATED },
  [Multivariant.VESKO_ENABLE_NOTIFICATION_PERMISSIONS_SCREEN]: ON,
  // The experiment service alone says how long its answers hold.
  [Multivariant.VORN_AMPLITUDE_FEATURE_FLAG_CACHING]: false,
  [Multivariant.VORN_DAL_SCORE]: { supportedCompetitions: ['NFL', 'NBA', 'NCAAF', 'NCAAB', 'MLB', 'NHL'] },
  [Multivariant.VORN_NATIVE_DATADOG_RUM_GLOBAL_ATTRIBUTES_FLAGS_CONFIG]: false,
  [Multivariant.VORN_SGP_DIFF_PRICING_COHORTS]: false,
  [Multivariant.VORN_STRAIGHTS_PARLAYS_DIFF_PRICING_COHORTS]: false,
  [Multivariant.ZEP_DISABLED_CARD_TYPES]: false,
};
