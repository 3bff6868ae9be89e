import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { MarketBlurb } from '#/content-components/marketLayout/MarketBlurb';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Box } from '#/design-system/talvora';
import { useSharedBetslip } from '#/markets/odds/useSharedBetslip';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { PassTheLegToasts } from '#/parlays/passTheLeg/toasts/PassTheLegToasts';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { MarketLayoutComponent, type MarketLayoutItem } from '../components/markets/MarketLayoutComponent';
import { useMarketsOfItems } from '../components/markets/useMarketsOfItems';

/** Every row of a market that the page cuts short, and all that there is to say about it. */
export function FullMarketModalContent({ modalContent }: { modalContent: MarketLayoutItem }) {
  const { marketBlurb, ...market } = modalContent;
  const { sourceRoute = RouteNames.DDUI_MODAL } = useScreenRouteParams<{ sourceRoute?: RouteName }>();
  const dispatch = useStoreDispatch();
  // The page below is out of sight, and its prices stand still.
  useMarketsOfItems(RouteNames.DDUI_MODAL, [modalContent]);
  const sharedBetslip = useSharedBetslip(sourceRoute);
  return (
    <>
      <ScrollView>
        {!!marketBlurb && (
          <Box bg="backgroundSurface" px="space4" pt="space3">
            <MarketBlurb text={marketBlurb} />
          </Box>
        )}
        <MarketLayoutComponent
          {...market}
          routeName={sourceRoute}
          dispatch={dispatch}
          index={0}
          dataDrivenUiKey={RouteNames.DDUI_MODAL}
        />
      </ScrollView>
      {sharedBetslip && <PassTheLegToasts collabBetSlipId={sharedBetslip.id} />}
    </>
  );
}
