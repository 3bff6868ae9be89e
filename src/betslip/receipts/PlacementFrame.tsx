import { type ReactNode, useEffect, useState } from 'react';
import { setCurrentProductThunk } from '#/casino/product/setCurrentProductThunk';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Product } from '#/config/environment/product';
import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { useHasValueChanged } from '#/config/rendering/useHasValueChanged';
import { isLoggedOut } from '#/config/session/sessionSelectors';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { useBackOfScreen } from '#/design-system/layers/useLayer';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { StatusBarOn } from '#/navigation/frame/StatusBarOn';
import { useScreenRouteKey } from '#/navigation/router/screenRoute';
import { useRouterSelector } from '#/navigation/router/useRouterSelector';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { PlacingBetStatus } from '../model/betslipTypes';

interface PlacementFrameProps {
  /** The bet builder names its states alike. */
  status: PlacingBetStatus['type'];
  children: ReactNode;
}

/** Who has come there by a link, over a receipt, goes on betting: what is placed must not be on offer once more. */
const placesOfBets: readonly string[] = [
  RouteNames.BETSLIP,
  RouteNames.DEEPLINK_ADD_TO_BETSLIP,
  RouteNames.KELVORA,
] satisfies RouteName[];

/**
 * Covers a betslip from the press on its button until the customer knows how it ended, and closes by itself once that is
 * over. A refusal is told by a dialog over the betslip.
 */
export function PlacementFrame({ status, children }: PlacementFrameProps) {
  const { router } = useDependencies();
  const dispatch = useStoreDispatch();
  const routeKey = useScreenRouteKey();
  const { backgroundColors } = useStyleTheme();
  const page = useRouterSelector((state) => state?.route.name ?? '');
  // Beside the betslip's panel the outcome may find them on another page than the press.
  const [shown, setShown] = useState({ status, page });
  if (shown.status !== status) setShown({ status, page });
  const isAtBets = page !== shown.page && placesOfBets.includes(page);
  const hasNobody = useStateSelector(isLoggedOut);
  const hasJustLeft = useHasValueChanged(hasNobody) && hasNobody;
  // Whoever holds the phone next doesn't read it. A receipt that comes after the log-out is still news to its customer.
  const isLeftBehind = status === 'Success' && hasJustLeft;
  const isOver = status === 'NotPlacingBet' || isLeftBehind || (status === 'Success' && isAtBets);
  useEffect(() => {
    if (!isOver) return;
    dispatch(setCurrentProductThunk(Product.SB));
    // The button that ended a refusal may have opened another screen on top: that one stays.
    router.closeScreen(routeKey);
    // Below a receipt lies the betslip that it has emptied.
    if (isLeftBehind) router.leaveBetslip();
  }, [isOver, isLeftBehind, dispatch, router, routeKey]);

  // A bet on its way can't be called back, and a receipt has its own ways on.
  useBackOfScreen();
  if (status === 'Error') return null;
  return (
    <Column fill backgroundColor="modal">
      <StatusBarOn ground={backgroundColors.modal} />
      {children}
    </Column>
  );
}
