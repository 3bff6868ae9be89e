import { useEffect } from 'react';
import { setCurrentProductThunk } from '#/casino/product/setCurrentProductThunk';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Product } from '#/config/environment/product';
import { useBackOfScreen } from '#/design-system/layers/useLayer';
import { useScreenRouteKey } from '#/navigation/router/screenRoute';
import { useStoreDispatch } from '#/store/useStoreDispatch';

/** The screen that covers a betslip while its bets are placed: it closes by itself once that is over. */
export function usePlacementScreen(isOver: boolean) {
  const { router } = useDependencies();
  const dispatch = useStoreDispatch();
  const routeKey = useScreenRouteKey();
  useEffect(() => {
    if (!isOver) return;
    dispatch(setCurrentProductThunk(Product.SB));
    // The button that ended a refusal may have opened another screen on top: that one stays.
    router.closeScreen(routeKey);
  }, [isOver, dispatch, router, routeKey]);

  // A bet on its way can't be called back, and a receipt has its own ways on.
  useBackOfScreen();
}
