/*
 * Draws a card's heading in one of three ways: nothing, a link, or a toggle that folds the card.
 * `CardTitle` decides by the row's title and `expansionId`, and hands titles that don't fold to
 * `LinkedTitle`, which finds the link in the store.
 */
import { ArrowAction } from '#/design-system/sportsbook/buttons/ArrowAction';
import { LinkArrow } from '#/design-system/sportsbook/icons/LinkArrow';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { ContentListSettings } from '#/markets/list/contentListSettings';
import { DEFAULT_ROW_HEIGHT } from '#/markets/model/layout/layoutKinds';
import type { CardTitleRow } from '#/markets/model/rows/contentRows';
import { QuickLink } from '#/navigation/quickLinks/QuickLink';
import { useQuickLinkCreator } from '#/navigation/quickLinks/quickLinkCreator';
import { useNavigationLogger } from '#/navigation/router/useNavigationLogger';
import type { LinkDetails } from '#/store/static/linkTypes';
import { useStateSelector } from '#/store/useStateSelector';

/**
 * One line that may shrink, so that a long title is cut and leaves room for the arrow beside it.
 */
const TitleText = ({ title }: { title: string }) => (
  <Text fontSize="subheading" fontVariation="bold" numberOfLines={1} shrink accessibilityRole="header">
    {title}
  </Text>
);

/** With a link, the way to all of the card's kind. */
function LinkedTitle({ title, linkId, showBottomBorder }: CardTitleRow) {
  const logNavigation = useNavigationLogger(title);
  // A row without `linkId` has no link, nor has one whose id the store doesn't hold; the cast
  // keeps that second case in the type. The title is drawn all the same.
  const link = useStateSelector(({ cache }) =>
    linkId === undefined ? undefined : (cache.cmsContent.links[linkId] as LinkDetails | undefined),
  );
  // The arrow below depends on this and not on `linkId`, so it doesn't promise a way that couldn't
  // be made.
  const quickLink = useQuickLinkCreator(link);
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
      <TitleText title={title} />
      {quickLink && <LinkArrow />}
    </QuickLink>
  );
}

interface CardTitleProps {
  row: CardTitleRow;
  settings: Pick<ContentListSettings, 'isHeaderIdExpanded' | 'toggleHeaderIdExpansion'>;
}

/** The heading of a card. */
export function CardTitle({ row, settings: { isHeaderIdExpanded, toggleHeaderIdExpansion } }: CardTitleProps) {
  const { title, expansionId } = row;
  // The order of these checks matters: a row with both `expansionId` and `linkId` folds, and its
  // link isn't used.
  if (!title) return null;
  if (!expansionId) return <LinkedTitle {...row} />;
  // The border is fixed here; `showBottomBorder` counts for titles that don't fold.
  return (
    <Box height={DEFAULT_ROW_HEIGHT} borderBottomWidth={1} borderBottomColor="internal">
      <ArrowAction
        expanded={isHeaderIdExpanded(expansionId)}
        toggleSection={() => toggleHeaderIdExpansion(expansionId)}
        accessibilityLabel={title}
      >
        <TitleText title={title} />
      </ArrowAction>
    </Box>
  );
}
