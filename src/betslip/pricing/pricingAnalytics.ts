import { BetModule, EventNames, getGlobals, SiteVersion } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isNative } from '#/config/platform/platformChecks';
import { DisplaySize, displaySize } from '#/design-system/sportsbook/display/displaySize';
import { type PRICEPOLICY, SCOPE } from '#/services/documents/implyBets';

type Trigger = 'betslipOpened' | 'selectionsChanged' | 'handicapChanged' | 'trueOddsChanged' | 'fastBetWagerChanged';
type Triggers<Known extends Trigger> = Record<Known, boolean>;

interface CallDetails {
  betslipMode: string;
  module: BetModule;
  scope: SCOPE | undefined;
  pricePolicy?: PRICEPOLICY;
}

function getSiteVersion(): SiteVersion {
  if (isNative) return SiteVersion.NATIVE;
  return displaySize() === DisplaySize.LARGE ? SiteVersion.DESKTOP : SiteVersion.MOBILE;
}

/** Gives the function that tells developers why a price was asked for: one event for each reason. */
function useCallLog(reasons: readonly (readonly [isReason: boolean, reason: string])[], details: CallDetails) {
  const { analytics, store } = useDependencies();
  return () => {
    const { betslipMode, module, ...request } = details;
    const { jurisdiction, loginStatus } = getGlobals(store.getState());
    for (const [isReason, reason] of reasons) {
      if (!isReason) continue;
      const customer = { jurisdiction, siteVersion: getSiteVersion(), loginStatus };
      const payload = { reason, betslipMode, module, metric: 'Betslip', ...request, ...customer };
      analytics.logDev(EventNames.IMPLY_BETS_CALLED, payload);
    }
  };
}

export const useImplyBetsAnalytics = (triggers: Triggers<Trigger>, details: Omit<CallDetails, 'betslipMode'>) =>
  useCallLog(
    [
      [triggers.fastBetWagerChanged, 'Fast betslip wager changed'],
      [triggers.betslipOpened, 'Straights betslip opened'],
      [triggers.selectionsChanged, 'Straights selections changed'],
      [triggers.handicapChanged, 'Straights handicap spread changed'],
      [triggers.trueOddsChanged, 'Straights true odds changed'],
    ],
    { betslipMode: 'Straights', ...details },
  );

export const useRoundRobinImplyBetsAnalytics = (
  triggers: Triggers<'betslipOpened' | 'selectionsChanged' | 'trueOddsChanged'>,
) =>
  useCallLog(
    [
      [triggers.betslipOpened, 'Round Robin betslip opened'],
      [triggers.selectionsChanged, 'Round Robin selections changed'],
      [triggers.trueOddsChanged, 'Round Robin true odds changed'],
    ],
    { betslipMode: 'Round Robin', module: BetModule.BETSLIP, scope: SCOPE.MULTIPLES },
  );

export const useTeasersImplyBetsAnalytics = (
  triggers: Triggers<'betslipOpened' | 'selectionsChanged' | 'handicapChanged'>,
) =>
  useCallLog(
    [
      [triggers.betslipOpened, 'Teaser betslip opened'],
      [triggers.selectionsChanged, 'Teaser selections changed'],
      [triggers.handicapChanged, 'Teaser handicap spread changed'],
    ],
    { betslipMode: 'Teasers', module: BetModule.BETSLIP, scope: SCOPE.TEASER },
  );
