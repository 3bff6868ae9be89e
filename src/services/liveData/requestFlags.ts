import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';

// What the live-data service is to put into its answers, by the names that it knows.

/** Of these names those that are on. */
const namesOf = (switches: Readonly<Record<string, unknown>>) =>
  Object.keys(switches).filter((name) => Boolean(switches[name]));

export function listEventPageFlags(): string[] {
  const hasBetBuilder = QVFeatureFlags.get(Flag.ZEP_ENABLE_KELVORA_TAB);
  return namesOf({
    includeOBP: hasBetBuilder,
    isChapiEnabled: hasBetBuilder && QVFeatureFlags.get(Flag.ZEP_USE_CHAPI),
    pulseScalingEnable: QVFeatureFlags.get(Flag.TRAVOK_PULSE_SCALING_2_100),
    useCombinedTouchdownsVirtualMarket: true,
    usePulse: true,
    useQuickBets: true,
    useQuickBetsMLB: QVFeatureFlags.get(Multivariant.TRAVOK_QUICK_BETS_MLB_2_117),
  });
}

export interface QuickBetsSwitches {
  isNokkNflAnyByAnyEnabled?: boolean;
  isMLBQBStatsEnabled?: boolean;
  isTRAVOKNBAEnableNextBasketMarkets?: boolean;
  isTRAVOKNBAEnableNextBasketTemplates?: boolean;
  isTRAVOKNBAEnableNextPointPill?: boolean;
  /** The name of the flag itself, chosen by an experiment. */
  mlbHomeAwayPaPillsValue?: string;
}

export function listQuickBetsFlags(switches: QuickBetsSwitches): string[] {
  const { mlbHomeAwayPaPillsValue } = switches;
  const names = namesOf({
    nokkNflAnyByAnyEnabled: switches.isNokkNflAnyByAnyEnabled,
    mlbQbStatsEnabled: switches.isMLBQBStatsEnabled,
    nbaNextBasketMarkets: switches.isTRAVOKNBAEnableNextBasketMarkets,
    nbaEnableNextBasketTemplates: switches.isTRAVOKNBAEnableNextBasketTemplates,
    nbaEnableNextPointPill: switches.isTRAVOKNBAEnableNextPointPill,
  });
  return mlbHomeAwayPaPillsValue ? [...names, mlbHomeAwayPaPillsValue] : names;
}

/** Recommenders under test that are on for this customer. */
export function listRecommenderFlags(): string[] {
  if (!QVFeatureFlags.get(Flag.BRILTO_AB_RECOMMENDER)) return [];
  const experiments = Object.entries(QVFeatureFlags.getByFilter('PELDOR_PULSE_BKND_EXPT_'));
  return experiments.filter(([, value]) => value === true).map(([name]) => name);
}
