import { EventCategories, EventLabel, EventNames, ModuleNames } from '#/analytics';
import { useWhenSeen } from '#/analytics/screens/useWhenSeen';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { selectRewardTokens } from '#/rewards/model/betRewardSelectors';
import { areRewardsPending } from '#/rewards/model/rewardsSlice';
import { useStateSelector } from '#/store/useStateSelector';

interface RewardsView {
  /** Of the popup around the list. */
  isOpen?: boolean;
  isRewardsHidden: boolean;
  moduleName: ModuleNames;
}

/**
 * Logs that the customer sees their rewards, again when they open or close the list or hold another number of them. Reports
 * carry the name of the screen in front, so they wait until it is this one.
 */
export function useTrackRewardsAnalytic({ isOpen = false, isRewardsHidden, moduleName }: RewardsView) {
  const { analytics } = useDependencies();
  const isIn = useStateSelector(isLoggedIn);
  const countOfRewards = useStateSelector((state) => Object.keys(selectRewardTokens(state)).length);
  const isKnown = !useStateSelector(areRewardsPending);
  const isShown = moduleName === ModuleNames.ACCOUNT || (moduleName === ModuleNames.ACCOUNT_PANEL && isOpen);
  useWhenSeen(isIn && isKnown && isShown ? `${countOfRewards} ${isRewardsHidden}` : undefined, () =>
    analytics.log(EventNames.REWARDS_MODULE_VIEWED, {
      eventCategory: EventCategories.SPORTSBOOK,
      module: moduleName,
      countOfRewards,
      isRewardsHidden: isRewardsHidden ? EventNames.YOUR_REWARDS_COLLAPSED : EventNames.YOUR_REWARDS_EXPANDED,
    }),
  );
}

const crossSellEvents: Partial<Record<string, object>> = {
  USER_CASINO_BONUS: { eventName: EventNames.VIEW_ALL_CASINO_BONUS, eventLabel: EventLabel.CASINO },
  USER_RACING_BONUS: { eventName: EventNames.VIEW_ALL_RACING_BONUS, eventLabel: EventLabel.RACING },
};

/** What a press on a row logs; nothing for rows that lead to the promotions hub. */
export function useGenerosityAccountAnalytics(type: string, module: string, linkUrl = '', linkText = '') {
  const { analytics } = useDependencies();
  const eventCategory = EventCategories.SPORTSBOOK;
  return () => {
    const crossSellEvent = crossSellEvents[type];
    if (crossSellEvent) {
      analytics.log(EventNames.REWARDS_MODULE_LINK_CLICKED, { eventCategory, module, ...crossSellEvent });
    }
    if (type === 'QV_PRO') {
      analytics.log(EventNames.QV_PRO_ACCOUNT_PAGE_CLICKED, {
        eventCategory,
        eventName: EventNames.QV_PRO_ACCOUNT_PAGE_CLICKED,
        module: ModuleNames.QV_PRO_ACCOUNT,
        linkUrl,
        linkText,
      });
    }
  };
}
