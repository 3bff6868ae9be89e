import { useRef } from 'react';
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
  const latest = useRef({ page: 0, of: 0 });
  /** A new page first, then all that the customer has loaded, in turn: offers come and go on each. */
  const choosePage = () => (latest.current.of === page ? (latest.current.page % page) + 1 : page);
  return usePromotionsFeed({
    start() {
      const asked = { ...request, page: choosePage() };
      const { promise, ...handle } = withSecondTry(() => methods[HostType.PAPI].getPromotions.fetch(asked));
      return { ...handle, promise: promise.then((answer) => ({ ...answer, page: asked.page })) };
    },
    requestKey: JSON.stringify(request),
    onAnswer({ promoPlacements = [], page: answered }) {
      latest.current = { page: answered, of: page };
      if (promoPlacements.length === 0) return;
      dispatch(
        promotionsActions.receiveGetPromotions({ promoPlacements, loginStatus, page: answered, pageCount: page }),
      );
    },
  });
}
