import { useState } from 'react';
import { useRouterSelector } from '#/navigation/router/useRouterSelector';
import { ACCOUNT_DROPDOWN_OPENED } from '#/store/session/sessionActions';
import { useObserveStoreAction } from '#/store/useObserveStoreAction';

const occasions = [ACCOUNT_DROPDOWN_OPENED];
const addOne = (count: number) => count + 1;

/** How often the customer has opened one of these pages, or their account's popup on the web site. */
export function useVisits(pages: readonly string[]): number {
  const [visits, setVisits] = useState(0);
  const page = useRouterSelector((state) => pages.find((name) => name === state?.route.name));
  const [lastPage, setLastPage] = useState<string>();
  if (page !== lastPage) {
    setLastPage(page);
    if (page) setVisits(addOne);
  }
  useObserveStoreAction(occasions, () => setVisits(addOne));
  return visits;
}
