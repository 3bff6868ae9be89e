import { RouteNames } from '#/config/routes/routeNames';
import { getPxBlocked, pxStatusChanged } from '#/services/botDefence/blockState';
import type { RouterFacade } from '../router/routerTypes';
import { getAwaitedPromoCode } from './promoCode';

type Router = Pick<RouterFacade, 'goBackWithinSite'> & {
  router: Pick<RouterFacade['router'], 'navigate' | 'getState'>;
};

/** At the wish of the page that it shows. */
export function closeWebView({ router, goBackWithinSite }: Router) {
  const page = router.getState();
  if (getPxBlocked()) {
    // The page that asks is the one with the challenge: it stays until the customer has answered, or has left it.
    pxStatusChanged().then(
      () => router.getState() === page && goBackWithinSite(),
      (error: unknown) => console.error('The web view stays open', error),
    );
    return;
  }
  goBackWithinSite();
  const promoCode = page && getAwaitedPromoCode(page);
  if (promoCode) router.navigate(RouteNames.PROMOTIONS, { promoCode });
}
