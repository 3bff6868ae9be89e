import {
  MarketLayoutTypes,
  MARKET_HEADER_HEIGHT,
  DEFAULT_ROW_HEIGHT,
  PartialMarketLayoutTypes,
} from '../model/layout/layoutKinds';
import type { MarketLayoutDisplayConfig } from '../model/layout/layoutDisplayConfig';
import type { MarketHeaderLayout, MarketLayout } from '../model/layout/layoutRecords';
import { getShowAllCurrentId } from '../model/rows/showAllId';
import type { HeightInput, MarketRowSettings } from './layouts/bodyTypes';
import { calcExternalDoublesLayoutListHeight, calcExternalDoublesLayoutRowHeight } from './layouts/overUnder';
import {
  calculateOddsBoostRunnerLayoutRowHeight,
  calculateSingleSelectionLayoutRowHeight,
  calculateVerticalMarketLayoutRowHeight,
} from './layouts/runnerLists';
import { calculateInternalTriplesLayoutRowHeight } from './layouts/selectionGrids';
import {
  calculateExternalTriplesLayoutRowHeight,
  calculateGamelinesLayoutRowHeight,
  calculateHeadToHeadLayoutRowHeight,
  calculateWinTieWinLayoutRowHeight,
} from './layouts/sideBySide';

export type HeightSettings = Pick<
  MarketRowSettings,
  'isMarketShowingAllSelections' | 'getRewardAnnotationCopyFromRestrictions'
>;

/** The height of a market row, before it is drawn. */
export function _getMarketLayoutHeight(
  layout: MarketLayout,
  layoutConfig: MarketLayoutDisplayConfig,
  { isMarketShowingAllSelections, getRewardAnnotationCopyFromRestrictions }: HeightSettings = {},
): number {
  const { eventId } = layout;
  const input = {
    layoutConfig,
    isShowingAll: isMarketShowingAllSelections?.(getShowAllCurrentId(layout)) ?? false,
    hasDate: layoutConfig.displayWithDate.shouldDisplayWithDate,
    hasReward: Boolean(eventId && getRewardAnnotationCopyFromRestrictions?.({ eventIds: [eventId] })),
  };
  return heightOf({ ...input, layout });
}

function heightOf({ layout, ...input }: HeightInput<MarketLayout>): number {
  switch (layout.type) {
    case PartialMarketLayoutTypes.VerticalMarket:
      return calculateVerticalMarketLayoutRowHeight({ ...input, layout });
    case PartialMarketLayoutTypes.SingleSelection:
      return calculateSingleSelectionLayoutRowHeight({ ...input, layout });
    case PartialMarketLayoutTypes.OddsBoostRunner:
      return calculateOddsBoostRunnerLayoutRowHeight({ ...input, layout });
    case MarketLayoutTypes.InternalDoubles:
    case MarketLayoutTypes.InternalTriples:
      return calculateInternalTriplesLayoutRowHeight({ ...input, layout, hasReward: false });
    case MarketLayoutTypes.ExternalTriples:
      return calculateExternalTriplesLayoutRowHeight({ ...input, layout });
    case MarketLayoutTypes.WinTieWin:
      return calculateWinTieWinLayoutRowHeight({ ...input, layout });
    case MarketLayoutTypes.Gamelines:
      return calculateGamelinesLayoutRowHeight({ ...input, layout });
    case MarketLayoutTypes.HeadToHead:
      return calculateHeadToHeadLayoutRowHeight({ ...input, layout });
    case MarketLayoutTypes.ExternalDoubles:
      return calcExternalDoublesLayoutRowHeight({ ...input, layout });
    case MarketLayoutTypes.ExternalDoublesList:
      return calcExternalDoublesLayoutListHeight({ ...input, layout });
    default:
      return DEFAULT_ROW_HEIGHT;
  }
}

const typesWithHeader: readonly string[] = [
  MarketLayoutTypes.InternalTriples,
  MarketLayoutTypes.InternalDoubles,
  MarketLayoutTypes.Gamelines,
  MarketLayoutTypes.ExternalTriples,
  MarketLayoutTypes.HeadToHead,
  MarketLayoutTypes.WinTieWin,
  MarketLayoutTypes.ExternalDoubles,
  PartialMarketLayoutTypes.SingleSelection,
];

export const getMarketHeaderLayoutHeight = ({ type }: Pick<MarketHeaderLayout, 'type'>) =>
  typesWithHeader.includes(type) ? MARKET_HEADER_HEIGHT : 0;
