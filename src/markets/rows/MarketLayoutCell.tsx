/*
 * Picks the component that draws a market from the type of its layout record. The outer component
 * first works out what depends on the whole record, namely whether all selections show and which
 * reward text applies, and adds both to the list's settings. The inner one then switches on the
 * type and passes these on to the layouts that take them.
 */
import { MarketLayoutTypes, PartialMarketLayoutTypes } from '../model/layout/layoutKinds';
import type { MarketLayout } from '../model/layout/layoutRecords';
import { getShowAllCurrentId } from '../model/rows/showAllId';
import type { BodyProps, MarketRowSettings } from './layouts/bodyTypes';
import { ExternalDoubleMarketLayout, ExternalDoubleMarketLayoutList } from './layouts/overUnder';
import { OddsBoostRunnerMarketLayout, SingleSelectionMarketLayout, VerticalMarketLayout } from './layouts/runnerLists';
import { ScorerMarketLayout } from './layouts/scorerTable';
import { SelectionGridMarketLayout } from './layouts/selectionGrids';
import { SBCDoublesMarket, SBCGridMarket } from './layouts/serviceGroupedMarkets';
import {
  ExternalTriplesMarketLayout,
  GamelinesMarketLayout,
  HeadToHeadMarketLayout,
  WinTieWinMarketLayout,
} from './layouts/sideBySide';

interface MarketLayoutCellProps extends MarketRowSettings {
  layoutProps: MarketLayout;
}

/** One market of a list, drawn as its layout record says. */
export function MarketLayoutCell({ layoutProps, ...settings }: MarketLayoutCellProps) {
  const { isMarketShowingAllSelections, getRewardAnnotationCopyFromRestrictions } = settings;
  const { eventId } = layoutProps;
  // Both lookups are optional settings. Without the first, the market counts as not showing all;
  // without the second, or without an event id, there is no reward text.
  const body = {
    ...settings,
    isShowingAll: isMarketShowingAllSelections?.(getShowAllCurrentId(layoutProps)) ?? false,
    rewardAnnotation: eventId ? getRewardAnnotationCopyFromRestrictions?.({ eventIds: [eventId] }) : undefined,
  };
  return <Body {...body} layout={layoutProps} />;
}

function Body({ layout, ...props }: BodyProps<MarketLayout>) {
  // Each case narrows the record to the type its component takes. There is no default, so a new
  // layout type needs its own case.
  switch (layout.type) {
    case PartialMarketLayoutTypes.SingleSelection:
      // Set after the spread, so undefined wins over the reward text worked out above. Placed
      // before the spread, it would have no effect.
      return <SingleSelectionMarketLayout {...props} layout={layout} rewardAnnotation={undefined} />;
    case PartialMarketLayoutTypes.VerticalMarket:
      return <VerticalMarketLayout {...props} layout={layout} rewardAnnotation={undefined} />;
    case PartialMarketLayoutTypes.OddsBoostRunner:
      return <OddsBoostRunnerMarketLayout {...props} layout={layout} />;
    case PartialMarketLayoutTypes.SBCGridMarket:
      // This layout and the doubles below get the record alone: neither the list's settings nor
      // the show-all state reaches them.
      return <SBCGridMarket layout={layout} />;
    case MarketLayoutTypes.SBCDoublesMarket:
      return <SBCDoublesMarket layout={layout} />;
    case MarketLayoutTypes.ExternalDoubles:
      return <ExternalDoubleMarketLayout {...props} layout={layout} />;
    case MarketLayoutTypes.ExternalDoublesList:
      return <ExternalDoubleMarketLayoutList {...props} layout={layout} />;
    case MarketLayoutTypes.ExternalTriples:
      return <ExternalTriplesMarketLayout {...props} layout={layout} />;
    case MarketLayoutTypes.Gamelines:
      return <GamelinesMarketLayout {...props} layout={layout} />;
    case MarketLayoutTypes.HeadToHead:
      return <HeadToHeadMarketLayout {...props} layout={layout} />;
    case MarketLayoutTypes.WinTieWin:
      return <WinTieWinMarketLayout {...props} layout={layout} />;
    case MarketLayoutTypes.ScorerMarketLayout:
      return <ScorerMarketLayout {...props} layout={layout} />;
    // Both types share one grid component, which also gets no reward text.
    case MarketLayoutTypes.InternalDoubles:
    case MarketLayoutTypes.InternalTriples:
      return <SelectionGridMarketLayout {...props} layout={layout} rewardAnnotation={undefined} />;
  }
}
