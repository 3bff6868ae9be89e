import type { ReactNode } from 'react';
import { DocHeadInjector } from '#/config/theme/sportsbook/DocHeadInjector';
import { headerNavigationZIndex } from '#/design-system/sportsbook/constants/layers';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { useRouterSelector } from '../router/useRouterSelector';
import Header from './header/Header';
import type { NavigationItem } from './navigationItem';
import { useHeaderHeight } from './useHeaderHeight';

interface WebNavigationProps {
  items: readonly NavigationItem[];
  children?: ReactNode;
}

/** The frame of every page of the web site: the fixed header, and the page below it. */
export function WebNavigation({ items, children }: WebNavigationProps) {
  const path = useRouterSelector((state) => state?.route.path);
  return (
    <Column fill>
      <DocHeadInjector>
        <link rel="canonical" href={path} />
      </DocHeadInjector>
      <Box marginTop={useHeaderHeight()} zIndex={headerNavigationZIndex}>
        <Header navRoutes={items} />
      </Box>
      {children}
    </Column>
  );
}
