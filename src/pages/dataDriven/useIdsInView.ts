import { useState } from 'react';
import type { ListProps } from '#/design-system/sportsbook/lists/listProps';
import { marketIdsOf } from './components/markets/useMarketsOfItems';
import { withInner } from './screenState/listData';
import { getCarouselAttachments } from './screenState/pillBar';
import type { DataDrivenUiItem, DduiScreenState } from './screenState/screenStateTypes';

type Ids = DduiScreenState['interestedPollingData'];

/** In rows: so far does the customer scroll before others are asked for, and so many lie beyond those in view. */
interface Reach {
  step: number;
  ahead: number;
}
const ofPrices: Reach = { step: 10, ahead: 5 };
/** No page brings scores: they are here before their rows are drawn. */
const ofScores: Reach = { step: 15, ahead: 15 };

/** Where the view begins is told as exactly as the steps need it. */
const PRECISION = 5;
const noIds: Ids = { eventIds: [], marketIds: [] };

/** Of the ids that a page wants kept current, those of the rows in view and of the next ones. */
export function useIdsInView(rows: readonly DataDrivenUiItem[], { eventIds, marketIds } = noIds) {
  const [first, setFirst] = useState(0);
  const [mostInView, setMostInView] = useState(PRECISION);
  const followView: ListProps<DataDrivenUiItem>['handleViewableItemsChanged'] = ({ viewableItems }) => {
    const indices = viewableItems.flatMap(({ index }) => index ?? []);
    if (indices.length === 0) return;
    const firstInView = Math.min(...indices);
    setFirst(firstInView - (firstInView % PRECISION));
    setMostInView((most) => Math.max(most, indices.length));
  };

  function rowsWithin({ step, ahead }: Reach) {
    const start = first - (first % step);
    return rows.slice(Math.max(start - ahead, 0), start + step + mostInView + ahead);
  }
  const priced = rowsWithin(ofPrices);
  const scored = rowsWithin(ofScores);
  const markets = new Set([...marketIdsOf(priced), ...getCarouselAttachments(priced).marketIds]);
  const events = new Set([
    ...withInner(scored).map(({ eventId }) => Number(eventId)),
    ...getCarouselAttachments(scored).eventIds,
  ]);
  return {
    eventIds: eventIds.filter((id) => events.has(id)),
    marketIds: marketIds.filter((id) => markets.has(id)),
    followView,
  };
}
