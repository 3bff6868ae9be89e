import type { ReactElement } from 'react';
import type { ContentListSettings } from '#/markets/list/contentListSettings';
import type { FeatureRow } from '#/markets/model/rows/contentRows';
import { QuicklinkCell } from '#/navigation/quickLinks/QuicklinkCell';
import { EventContentDisplayTypes } from '#/services/documents/content';
import { UpcomingRaces } from '../../races/UpcomingRaces';
import { CardTitle } from './CardTitle';
import { HomePulseListItem } from './HomePulseListItem';
import { ProminentCard } from './ProminentCard';
import { PromotionCard } from './PromotionCard';
import { RouteLinkCell } from './RouteLinkCell';

const Kinds = EventContentDisplayTypes;

/** The rows of content-managed pages that are no markets. */
export function drawPageRow(row: FeatureRow, settings: ContentListSettings): ReactElement | null {
  switch (row.type) {
    case Kinds.CardTitle:
      return <CardTitle row={row} settings={settings} />;
    case Kinds.CardLinkFooter:
      return row.quickLink ? <RouteLinkCell {...row.quickLink} /> : <QuicklinkCell layoutProps={row} />;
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
