import { useEffect } from 'react';
import type { Product } from '#/config/environment/product';
import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { getGlobalRouterState } from '#/navigation/model/globalRouterState';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { XSELL_BALANCE_REFRESH_REQUEST } from '../model/balanceActions';
import { setCurrentProductThunk } from './setCurrentProductThunk';

/** Each of these screens holds its product by itself. */
const screensOf: Partial<Record<Product, readonly (string | undefined)[]>> = {
  CASINO: [RouteNames.CASINO, RouteNames.CASINO_QL_GAME, RouteNames.CASINO_PARTIAL_MODAL] satisfies RouteName[],
};

/** The customer is in the screen's product until it closes, then back in the sportsbook. */
export function useProductWhileOpen(product: Product) {
  const dispatch = useStoreDispatch();
  useEffect(() => {
    dispatch(setCurrentProductThunk(product));
    return () => {
      // The router only hears of a closed screen when that has gone.
      setTimeout(() => {
        // One screen of a product may take the place of another.
        const isFollowed = screensOf[product]?.includes(getGlobalRouterState()?.route.name);
        if (isFollowed) return;
        dispatch(setCurrentProductThunk('SB'));
        // What the customer has played for came from the same balance.
        dispatch({ type: XSELL_BALANCE_REFRESH_REQUEST });
      });
    };
  }, [product, dispatch]);
}
