import { BetModule, EventCategories, EventLabel, EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import type { BetNowSource } from '../../model/betNowSource';
import { useFastBetStateKey } from '../../fastBet/useFastBetStateKey';
import { getBetModule } from '../placingBetThunk';
import { type CheckResult, failed, passed } from './checkTypes';

interface FundsRequest {
  /** In dollars, as things stand when it is called. */
  additionalFundsAmountRequired: () => number;
  wagerAmount: number;
  source: BetNowSource;
}

/** Bets that the balance doesn't cover lead to a deposit. On the native app they are placed when the money is there. */
export function useAdditionalFundsRequired() {
  const { analytics, router } = useDependencies();
  const betKey = useFastBetStateKey();
  return async ({ additionalFundsAmountRequired, wagerAmount, source }: FundsRequest): Promise<CheckResult> => {
    const topUpAmount = additionalFundsAmountRequired();
    if (!(topUpAmount > 0)) return passed;

    if (isNative) {
      analytics.log(EventNames.BETSLIP_CTA_CLICKED, {
        eventCategory: EventCategories.BETSLIP,
        eventLabel: EventLabel.DEPOSIT_RELOAD,
        module: getBetModule(source),
        linkText: EventLabel.DEPOSIT_RELOAD,
      });
      const params = { topUpAmount, balanceRequired: wagerAmount, betNowSource: source, betKey };
      void router.router.navigate(RouteNames.QUICK_DEPOSIT, params);
    } else {
      void router.router.navigate(RouteNames.DEPOSIT);
    }
    const details = { module: BetModule.BETSLIP, eventCategory: EventCategories.BET, eventLabel: 'deposit' };
    analytics.log(EventNames.NAVIGATED_TO, details);
    return failed;
  };
}
