import type { ReactElement } from 'react';
import { isNative } from '#/config/platform/platformChecks';
import { PulseHeader } from '#/content-components/pulse/PulseHeader';
import { PulseCardsOrigins, PulseHeaderSize, type PulseItem } from '#/content-components/pulse/pulseTypes';
import { DEFAULT_ROW_HEIGHT } from '#/design-system/sportsbook/constants/rowHeights';
import { LinkArrow } from '#/design-system/sportsbook/icons/LinkArrow';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { ContentListSettings } from '#/markets/list/contentListSettings';
import type { CardLinkFooterRow, FeatureRow } from '#/markets/model/rows/contentRows';
import { Link } from '#/navigation/links/Link';
import { QuicklinkCell } from '#/navigation/quickLinks/QuicklinkCell';
import { useNavigationLogger } from '#/navigation/router/useNavigationLogger';
import { EventContentDisplayTypes } from '#/services/documents/content';
import { useStateSelector } from '#/store/useStateSelector';
import { UpcomingRaces } from '../../races/UpcomingRaces';
import { CardTitle } from './CardTitle';
import { ProminentCard } from './ProminentCard';
import { PromotionCard } from './PromotionCard';

const PULSE_HEIGHT = isNative ? 185 : 208;

interface HomePulseListItemProps {
  listKey: string;
  /** Only the cards that are tagged for this tab. */
  tabName?: string;
}

/** What others bet on right now. */
function HomePulseListItem({ listKey, tabName }: HomePulseListItemProps) {
  const { items, loaded } = useStateSelector(({ cache }) => cache.homeCMPContent.pulse);
  const isForTab = ({ tags = [] }: PulseItem) => tags.some((tag) => tag.toLowerCase() === tabName?.toLowerCase());
  const shown = loaded && tabName ? items.filter(isForTab) : items;
  return (
    <Box minHeight={PULSE_HEIGHT} backgroundColor="content">
      <PulseHeader
        listKey={listKey}
        items={shown}
        backgroundColor="transparent"
        isLoading={!loaded}
        layoutConfig={{ header: PulseHeaderSize.SMALL, isCardListVertical: false, origin: PulseCardsOrigins.HOME }}
      />
    </Box>
  );
}

/** The end of a card: it leads to a page of the app. */
function RouteLinkCell({ title, routeName, tab }: NonNullable<CardLinkFooterRow['quickLink']>) {
  const logNavigation = useNavigationLogger('card_footer', title);
  return (
    <Link
      route={routeName}
      parameters={{ tab }}
      analyticsHandler={logNavigation}
      direction="row"
      height={DEFAULT_ROW_HEIGHT}
      paddingX="screenEdge"
      alignChildren="center"
      contentDistribution="space-between"
      backgroundColor="content"
    >
      <Text shrink color="link" numberOfLines={2}>
        {title}
      </Text>
      <LinkArrow />
    </Link>
  );
}

const Kinds = EventContentDisplayTypes;

/** The rows of content-managed pages that are no markets. */
export function drawPageRow(row: FeatureRow, settings: ContentListSettings): ReactElement | null {
  switch (row.type) {
    case Kinds.CardTitle:
      return <CardTitle row={row} settings={settings} />;
    case Kinds.CardLinkFooter:
      return row.quickLink ? <RouteLinkCell {...row.quickLink} /> : <QuicklinkCell layoutProps={row} isFooter />;
    case Kinds.QuickLink:
      return <QuicklinkCell layoutProps={row} showTopBorder={row.isFirstQuickLinkInCard} showBottomBorder />;
    case Kinds.Promotion:
      return <PromotionCard cardId={row.cardId} />;
    case Kinds.ProminentBanner:
      return <ProminentCard {...row} />;
    case Kinds.HomePulse:
      return <HomePulseListItem listKey={row.id} tabName={row.tabName} />;
    case Kinds.UpcomingRacesContainer:
      return <UpcomingRaces races={row.eventDisplayObjects.map(({ upcomingRaceCard }) => upcomingRaceCard)} />;
    default:
      return null;
  }
}
