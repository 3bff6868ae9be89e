import type { Dependencies } from '#/app/dependencies';
import { ANALYTICS, DISPATCH, type EffectAction, GO_BACK_WITHIN_SITE, NAVIGATE } from './effectActions';

/** Does what the streams ask for. Several effects come one after the other. */
export function carryOut(effect: EffectAction | readonly EffectAction[], dependencies: Dependencies) {
  const { store, analytics, router } = dependencies;
  if (Array.isArray(effect)) {
    for (const each of effect as readonly EffectAction[]) carryOut(each, dependencies);
    return;
  }
  const single = effect as EffectAction;
  if (single.type === DISPATCH) store.dispatch(single.payload);
  else if (single.type === ANALYTICS) analytics.log(single.payload.event, single.payload.payload);
  else if (single.type === GO_BACK_WITHIN_SITE) router.goBackWithinSite();
  else if (single.type === NAVIGATE) {
    const { routeName, routeParams, goBackWithinSiteFirst } = single.payload;
    if (goBackWithinSiteFirst) router.goBackWithinSite();
    router.router.navigate(routeName, routeParams);
  }
}
