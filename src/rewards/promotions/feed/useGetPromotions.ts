import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { getLoginStatus } from '#/config/session/sessionSelectors';
import { withSecondTry } from '#/services/http/withSecondTry';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { promotionsActions } from '../../model/promotionsSlice';
import { usePromotionsFeed } from './usePromotionsFeed';

/** Keeps the promotions of named containers in the store, a page at a time. */
export function useGetPromotions(
  containers: readonly string[],
  isQvProEnabled = false,
  generosityGamesEnabled = false,
  page = 1,
) {
  const { methods } = useDependencies();
  const dispatch = useStoreDispatch();
  const loginStatus = useStateSelector(getLoginStatus);
  const request = {
    containers,
    page,
    isQvProEnabled,
    generosityGamesEnabled,
    shouldFilterCasinoPromoOnSBKTab: useFeatureFlag(Flag.NOKK_FILTER_CASINO_PROMO_ON_SBK_TAB),
    adaptiveTokenEnabled: useFeatureFlag(Flag.VESKO_ENABLE_ADAPTIVE_TOKEN),
  };
  return usePromotionsFeed({
    start: () => withSecondTry(() => methods[HostType.PAPI].getPromotions.fetch(request)),
    requestKey: JSON.stringify(request),
    onAnswer({ promoPlacements = [] }) {
      if (promoPlacements.length === 0) return;
      dispatch(promotionsActions.receiveGetPromotions({ promoPlacements, loginStatus, page }));
    },
  });
}
