import { useState } from 'react';
import { findRouteNameFrom } from '#/config/routes/routeNames';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { Link } from '../../links/Link';
import { useNavigationLogger } from '../../router/useNavigationLogger';
import { useRouterSelector } from '../../router/useRouterSelector';
import type { NavigationItem } from '../navigationItem';

export function NavLinks({ navRoutes }: { navRoutes: readonly (NavigationItem | undefined)[] }) {
  const activeRoute = useRouterSelector((state) => findRouteNameFrom(state?.route.name));
  return (
    <Row>
      {navRoutes.map(
        (item) => item && <NavLink key={item.label} item={item} isActive={item.routeName === activeRoute} />,
      )}
    </Row>
  );
}

function NavLink({ item, isActive }: { item: NavigationItem; isActive: boolean }) {
  const [isHovered, setIsHovered] = useState(false);
  const { accessibilityLabel, label, routeName, title } = item;
  const logNavigation = useNavigationLogger('header', label.toLowerCase());

  function getUnderline() {
    if (isActive) return 'darkBackground';
    return isHovered ? 'internal' : 'transparent';
  }

  return (
    <Link
      route={routeName}
      title={title}
      accessibilityLabel={accessibilityLabel}
      accessibilityCurrent={isActive ? 'page' : undefined}
      minWidth={80}
      paddingX="base"
      alignChildren="center"
      contentPosition="center"
      borderBottomWidth={2}
      borderBottomColor={getUnderline()}
      onMouseOver={() => setIsHovered(true)}
      onMouseOut={() => setIsHovered(false)}
      analyticsHandler={logNavigation}
    >
      <Text
        whiteSpace="nowrap"
        color="copyDarkBackground"
        fontSize="subheading"
        fontVariation={isActive ? 'bold' : 'default'}
      >
        {label}
      </Text>
    </Link>
  );
}
