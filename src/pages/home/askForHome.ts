import { filter, take } from 'rxjs';
import type { Dependencies } from '#/app/dependencies';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';
import { PageContentRoutes } from '../dataDriven/screenState/pageVocabulary';
import { homeTabsRequest } from '../dataDriven/tabBars/homeTabsRequest';
import { getTabBarContent } from '../dataDriven/tabBars/tabBarRequests';
import { askForPage } from '../dataDriven/useGetDataDrivenContent';
import { getPersonalizationKeys } from '../model/personalizationSlice';
import { hasGatewayLayout, isWaitingForCustomer } from './homeVariant';

/**
 * Asks for the home page and its tabs as soon as it is known for whom: the app around them is still being drawn, and
 * the page would ask for its tabs only when it is there itself.
 */
export function askForHome({ store, methods, featureFlags }: Dependencies) {
  const variant = featureFlags.get(Multivariant.GROVA_H_20_MULTIVARIANT);
  if (!hasGatewayLayout(variant)) return;
  const { fetchAhead } = methods[HostType.GATEWAY_BASE_URL].getDataDrivenContent;
  store
    .observe((state) => !isWaitingForCustomer(state, variant))
    .pipe(filter(Boolean), take(1))
    .subscribe(() => {
      const keys = getPersonalizationKeys(store.getState());
      askForPage(fetchAhead, { endpoint: PageContentRoutes.HOMEPAGE, personalizationKeys: keys });
      void getTabBarContent({
        ...homeTabsRequest(keys, featureFlags.get(Flag.TUSKO_TABS_REMOVE_INITIAL_CONTENT)),
        getDataDrivenContent: { fetch: fetchAhead },
      });
    });
}
