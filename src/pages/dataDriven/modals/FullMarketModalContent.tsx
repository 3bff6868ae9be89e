import { ScrollView } from 'react-native';
import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { MarketLayoutComponent, type MarketLayoutItem } from '../components/markets/MarketLayoutComponent';
import { useMarketsOfItems } from '../components/markets/useMarketsOfItems';

/** Every row of a market that the page cuts short. */
export function FullMarketModalContent({ modalContent }: { modalContent: MarketLayoutItem }) {
  const { sourceRoute = RouteNames.DDUI_MODAL } = useScreenRouteParams<{ sourceRoute?: RouteName }>();
  const dispatch = useStoreDispatch();
  // The page below is out of sight, and its prices stand still.
  useMarketsOfItems(RouteNames.DDUI_MODAL, [modalContent]);
  return (
    <ScrollView>
      <MarketLayoutComponent
        {...modalContent}
        routeName={sourceRoute}
        dispatch={dispatch}
        index={0}
        dataDrivenUiKey={RouteNames.DDUI_MODAL}
      />
    </ScrollView>
  );
}
