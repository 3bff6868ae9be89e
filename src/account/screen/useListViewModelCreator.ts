import { useState } from 'react';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isNative } from '#/config/platform/platformChecks';
import { getIsUserSportsbookVIPUser, getSportsbookRegion } from '#/config/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { createListModel } from './listModel';
import type { ListRow } from './listRows';
import { getAccountLinks, nativeLinksConfig } from '../links/nativeLinksConfig';

export function useListViewModelCreator(): ListRow[] {
  const region = useStateSelector(getSportsbookRegion);
  const isVIPCustomer = useStateSelector(getIsUserSportsbookVIPUser);
  // A flag that changes while the customer reads must not move the rows.
  const [hasVIPLinks] = useState(useFeatureFlag(Flag.VESKO_VIP_ACCOUNT_LINKS));
  return createListModel({
    isVIP: isVIPCustomer && hasVIPLinks,
    links: getAccountLinks(nativeLinksConfig, region),
    hasFooter: isNative,
  });
}
