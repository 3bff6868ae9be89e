/*
 * Shows one market on a screen of its own, from what the route hands over. The layout becomes one
 * or two list rows, a blurb becomes the head of the list, and the market ids of the layout go to
 * the lifecycle handler beside it. Without a layout the screen still renders, with an empty title,
 * no rows and no ids.
 */
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { InterestedMarketsLifecycleHandler } from '#/content-components/interest/InterestedIds';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { LiveModalScreen } from '#/live/screen/LiveModalScreen';
import { EventList } from '#/markets/list/EventList';
import { DisplayEventDate, DisplayLiveStats } from '#/markets/model/layout/displayOptions';
import { defaultMarketLayoutDisplayConfig } from '#/markets/model/layout/layoutDisplayConfig';
import { PartialMarketLayoutTypes } from '#/markets/model/layout/layoutKinds';
import type { MarketLayout } from '#/markets/model/layout/layoutRecords';
import { getMarketIdsOfLayout } from '#/markets/model/layout/marketIdsOfLayout';
import type { ContentRow } from '#/markets/model/rows/contentRows';
import { MarketBlurbCell } from '#/markets/rows/headers/MarketBlurbCell';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { EventContentDisplayTypes } from '#/services/documents/content';

interface EventMarketParams {
  layoutProps?: MarketLayout;
  marketBlurb?: readonly string[];
}

/**
 * Made once outside the component, so the list gets the same object on each render.
 */
const settings = {
  layoutConfig: {
    ...defaultMarketLayoutDisplayConfig,
    displayWithDate: DisplayEventDate.NoDate,
    displayLiveStats: DisplayLiveStats.WithStats,
  },
  // These three answers are fixed: headers stand open, a press on one changes nothing, and
  // selections aren't cut short.
  isHeaderIdExpanded: () => true,
  toggleHeaderIdExpansion: () => undefined,
  isMarketShowingAllSelections: () => true,
};

/** The screen has the market's name already. */
const withoutOwnTitle = (layout: MarketLayout): MarketLayout =>
  layout.type === PartialMarketLayoutTypes.VerticalMarket
    ? { ...layout, type: PartialMarketLayoutTypes.SingleSelection }
    : layout;

function rowsOf(layoutProps: MarketLayout): ContentRow[] {
  // Not each kind of layout has this property, so it is looked for first; a layout without it
  // gives a list of one row.
  const header = 'headerDisplayProps' in layoutProps ? layoutProps.headerDisplayProps : undefined;
  const market: ContentRow = {
    type: EventContentDisplayTypes.Market,
    id: 'modal-market',
    parentItemId: 'modal',
    layoutProps: withoutOwnTitle(layoutProps),
  };
  // The header has to come before the market it heads.
  return header ? [header, market] : [market];
}

/** All that a market has, over a page that shows its first lines. */
export default function EventMarketModal() {
  const { layoutProps, marketBlurb } = useScreenRouteParams<EventMarketParams>();
  // With this flag on, the handler below is still mounted and given the ids, but its fetch is
  // switched off.
  const isAskedForBySelections = useFeatureFlag(Flag.TRAVOK_ONLY_FETCH_SMP_VISIBLE_MARKETS);
  const marketName = layoutProps?.marketName ?? '';
  return (
    <LiveModalScreen title={marketName}>
      <Column fill>
        <EventList
          rows={layoutProps ? rowsOf(layoutProps) : []}
          settings={settings}
          headerComponent={
            marketBlurb?.length ? (
              <MarketBlurbCell blurb={marketBlurb} marketName={marketName} backgroundColor="content" />
            ) : undefined
          }
        />
      </Column>
      <InterestedMarketsLifecycleHandler
        uniqueKey="market"
        idsToFetch={layoutProps ? [...getMarketIdsOfLayout(layoutProps)] : []}
        disabledInterestedIdsFetch={isAskedForBySelections}
      />
    </LiveModalScreen>
  );
}
