import { useState } from 'react';
import { RouteNames } from '#/config/routes/routeNames';
import { useRouterSelector } from '#/navigation/router/useRouterSelector';
import { ACCOUNT_DROPDOWN_OPENED } from '#/store/session/sessionActions';
import { useObserveStoreAction } from '#/store/useObserveStoreAction';

const occasions = [ACCOUNT_DROPDOWN_OPENED];
const addOne = (count: number) => count + 1;

/** How often the customer has opened their account: its page, or its popup on the web site. */
export function useAccountVisits(): number {
  const [visits, setVisits] = useState(0);
  const isOnPage = useRouterSelector((state) => state?.route.name === RouteNames.ACCOUNT_SUMMARY);
  const [wasOnPage, setWasOnPage] = useState(false);
  if (isOnPage !== wasOnPage) {
    setWasOnPage(isOnPage);
    if (isOnPage) setVisits(addOne);
  }
  useObserveStoreAction(occasions, () => setVisits(addOne));
  return visits;
}
