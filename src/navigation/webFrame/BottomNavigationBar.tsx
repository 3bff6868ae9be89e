import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { Link } from '../links/Link';
import { useNavigationLogger } from '../router/useNavigationLogger';
import { useRouterSelector } from '../router/useRouterSelector';
import { scrollToTopService } from '../tabs/scrollToTopService';
import { BottomEdge } from './BottomEdge';
import type { NavigationItem } from './navigationItem';

/** On the web site, what the tab bar is in the app. */
export function BottomNavigationBar({ items = [] }: { items?: readonly NavigationItem[] }) {
  const { smallScreenStaticSizes } = useDependencies();
  const currentRoute = useRouterSelector((state) => state?.route.name);
  return (
    <BottomEdge>
      <Row
        height={smallScreenStaticSizes.bottomTabBarHeight}
        backgroundColor="content"
        alignChildren="center"
        contentDistribution="space-evenly"
        borderTopWidth={1}
        borderTopColor="internal"
      >
        {items.map((item) => (
          <BarEntry key={item.label} item={item} isActive={item.routeName === currentRoute} />
        ))}
      </Row>
    </BottomEdge>
  );
}

function BarEntry({ item, isActive }: { item: NavigationItem; isActive: boolean }) {
  const { icon, label, routeName } = item;
  const color = isActive ? 'primary' : 'copy';
  const logNavigation = useNavigationLogger('mobile_bottom_nav', label.toLowerCase());

  return (
    <Link
      fill
      route={routeName}
      alignChildren="center"
      accessibilityCurrent={isActive ? 'page' : undefined}
      analyticsHandler={logNavigation}
      onInteraction={() => scrollToTopService.sendScrollRequest(routeName)}
    >
      {typeof icon === 'function' ? icon(isActive) : icon && <Icon name={icon} size={17} fill={color} />}
      <Text fontSize="tinycopy" marginTop="smaller" color={color}>
        {label}
      </Text>
    </Link>
  );
}
