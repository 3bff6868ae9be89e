import { ScrollView } from 'react-native';
import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { MarketLayoutComponent, type MarketLayoutItem } from '../components/markets/MarketLayoutComponent';

/** Every row of a market that the page cuts short. */
export function FullMarketModalContent({ modalContent }: { modalContent: MarketLayoutItem }) {
  const { sourceRoute = RouteNames.DDUI_MODAL } = useScreenRouteParams<{ sourceRoute?: RouteName }>();
  const dispatch = useStoreDispatch();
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
