import { useMemo } from 'react';
import { Flag } from '#/config/flags/flag';
import { isNative } from '#/config/platform/platformChecks';
import { getIsUserSportsbookVIPUser, getSportsbookRegion } from '#/config/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { createListModel } from './listModel';
import type { ListRow } from './listRows';
import { getAccountLinks, nativeLinksConfig } from './nativeLinksConfig';

export function useListViewModelCreator(): ListRow[] {
  const region = useStateSelector(getSportsbookRegion);
  const isVIPCustomer = useStateSelector(getIsUserSportsbookVIPUser);
  // A flag that changes while the customer reads must not move the rows.
  return useMemo(
    () =>
      createListModel({
        isVIP: isVIPCustomer && QVFeatureFlags.get(Flag.VESKO_VIP_ACCOUNT_LINKS),
        links: getAccountLinks(nativeLinksConfig, region),
        hasFooter: isNative,
      }),
    [region, isVIPCustomer],
  );
}
