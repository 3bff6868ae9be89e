import type { RouteName } from '#/config/routes/routeNames';
import { DEFAULT_ROW_HEIGHT } from '#/design-system/sportsbook/constants/rowHeights';
import { LinkArrow } from '#/design-system/sportsbook/icons/LinkArrow';
import { Text } from '#/design-system/sportsbook/text/Text';
import { Link } from '#/navigation/links/Link';
import { useNavigationLogger } from '#/navigation/router/useNavigationLogger';

/** The end of a card: it leads to a page of the app. */
export function RouteLinkCell({ title, routeName }: { title: string; routeName: RouteName }) {
  const logNavigation = useNavigationLogger('card_footer', title);
  return (
    <Link
      route={routeName}
      analyticsHandler={logNavigation}
      direction="row"
      height={DEFAULT_ROW_HEIGHT}
      paddingX="screenEdge"
      alignChildren="center"
      contentDistribution="space-between"
      backgroundColor="content"
    >
      <Text color="link" numberOfLines={1}>
        {title}
      </Text>
      <LinkArrow />
    </Link>
  );
}
