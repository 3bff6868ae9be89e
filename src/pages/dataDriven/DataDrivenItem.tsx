/*
 * Draws a single gateway-style item through the same `renderComponent` and `renderMap` as whole
 * pages use, and has its markets looked after under the screen's key.
 */
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { RouteName } from '#/config/routes/routeNames';
import { useScreenRouteKey } from '#/navigation/router/screenRoute';
import { useMarketsOfItems } from './components/markets/useMarketsOfItems';
import { renderComponent } from './components/renderComponent';
import { renderMap } from './components/renderMap';
import type { DataDrivenUiItem } from './screenState/screenStateTypes';

export interface DataDrivenItemProps {
  item: DataDrivenUiItem;
  routeName: RouteName;
}

/** One item that a service has laid out, on a page that isn't. */
export function DataDrivenItem({ item, routeName }: DataDrivenItemProps) {
  const dispatch = useStoreDispatch();
  const dataDrivenUiKey = useScreenRouteKey();
  // The prefix keeps this entry apart from others made with the same screen key, such as
  // `EVENT_ODDS-`.
  useMarketsOfItems(`ITEM-${dataDrivenUiKey}`, [item]);
  // The item stands alone, so its index is 0.
  return renderComponent(item, renderMap, { routeName, dispatch, index: 0, dataDrivenUiKey });
}
