import { EventContentDisplayTypes } from '#/services/documents/content';
import type { MarketRecord } from '#/store/content/contentRecords';
import { MAX_ENTITIES_LIMIT } from './layoutKinds';
import type {
  ExternalDoublesListLayout,
  MarketLayout,
  MarketLayoutListItem,
  OddsBoostRunnerLayout,
  ScorerLayout,
  SingleSelectionLayout,
  VerticalLayout,
} from './layoutRecords';

/** There is more than shows at first. */
export const shouldShowMore = (count: number, limit: number) => limit < count;

const toggleAll = (id: string, layoutProps: MarketLayout & { parentItemId: string }): MarketLayoutListItem => ({
  type: EventContentDisplayTypes.MarketToggleAll,
  id,
  parentItemId: layoutProps.parentItemId,
  layoutProps,
});

export function marketToggleAllObject(
  { marketId, runners = [] }: MarketRecord,
  layout: SingleSelectionLayout | VerticalLayout | OddsBoostRunnerLayout,
): MarketLayoutListItem | undefined {
  if (!shouldShowMore(runners.length, layout.entitiesLimit ?? MAX_ENTITIES_LIMIT)) return undefined;
  return toggleAll(`${layout.parentItemId}-${marketId}-toggle-all`, layout);
}

export function marketToggleAllForExternalDoubleMarketList(
  linesCount: number,
  layout: ExternalDoublesListLayout,
): MarketLayoutListItem | undefined {
  if (!layout.entitiesLimit || !shouldShowMore(linesCount, layout.entitiesLimit)) return undefined;
  return toggleAll(`${layout.parentItemId}-toggle-all`, layout);
}

export function marketToggleAllForScorer(rowsCount: number, layout: ScorerLayout): MarketLayoutListItem | undefined {
  if (!shouldShowMore(rowsCount, layout.entitiesLimit)) return undefined;
  return toggleAll(`${layout.parentItemId}-toggle-all`, layout);
}
