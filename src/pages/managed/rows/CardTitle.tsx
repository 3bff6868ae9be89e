import { useStateSelector } from '#/store/useStateSelector';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { CardTitleRow } from '#/markets/model/rows/contentRows';
import { DEFAULT_ROW_HEIGHT } from '#/markets/model/layout/layoutKinds';
import { QuickLink } from '#/navigation/quickLinks/QuickLink';
import { useQuickLinkCreator } from '#/navigation/quickLinks/quickLinkCreator';
import { useNavigationLogger } from '#/navigation/router/useNavigationLogger';
import type { LinkDetails } from '#/store/static/linkTypes';

/** The heading of a card; with a link, the way to all of its kind. */
export function CardTitle({ title, linkId, showBottomBorder }: CardTitleRow) {
  const logNavigation = useNavigationLogger(title);
  const link = useStateSelector(({ cache }) =>
    linkId === undefined ? undefined : (cache.cmsContent.links[linkId] as LinkDetails | undefined),
  );
  const quickLink = useQuickLinkCreator(link);
  if (!title) return null;
  return (
    <QuickLink
      quickLink={quickLink}
      analyticsHandler={logNavigation}
      direction="row"
      alignChildren="center"
      contentDistribution="space-between"
      height={DEFAULT_ROW_HEIGHT}
      paddingX="screenEdge"
      backgroundColor="content"
      borderBottomWidth={showBottomBorder ? 1 : 0}
      borderBottomColor="internal"
      accessibilityLabel={title}
    >
      <Text fontSize="subheading" fontVariation="bold" numberOfLines={1} shrink accessibilityRole="header">
        {title}
      </Text>
      {quickLink && <Icon name="arrowRight" width={6} height={10} fill="link" />}
    </QuickLink>
  );
}
