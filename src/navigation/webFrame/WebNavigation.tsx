import type { ReactNode } from 'react';
import { DocHeadInjector } from '#/config/theme/sportsbook/DocHeadInjector';
import { headerNavigationZIndex } from '#/design-system/sportsbook/constants/layers';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { getLinkHrefDetails } from '../links/linkHrefDetails';
import type { GlobalRouterState } from '../router/routerTypes';
import { useRouterSelector } from '../router/useRouterSelector';
import Header from './header/Header';
import type { NavigationItem } from './navigationItem';
import { useHeaderHeight } from './useHeaderHeight';

interface WebNavigationProps {
  items: readonly NavigationItem[];
  children?: ReactNode;
}

/** For crawlers: one address for a page, whatever its query. */
const getPageAddress = (state: GlobalRouterState | null) =>
  getLinkHrefDetails(state?.route.name, state?.route.params).href.split('?')[0];

/** The frame of every page of the web site: the fixed header, and the page below it. */
export function WebNavigation({ items, children }: WebNavigationProps) {
  const address = useRouterSelector(getPageAddress);
  return (
    <Column fill>
      <DocHeadInjector>
        <link rel="canonical" href={address} />
      </DocHeadInjector>
      <Box marginTop={useHeaderHeight()} zIndex={headerNavigationZIndex}>
        <Header navRoutes={items} />
      </Box>
      {children}
    </Column>
  );
}
