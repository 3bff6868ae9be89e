/*
 * Puts the selections that a page of another product offers on the betslip. The app may not have
 * their markets yet, so the thunk first stores the records that came with the message, then checks
 * the selections one by one, and adds them together only if none is refused. A refusal at either
 * stage reaches the page through onRejected, with all the ids that it sent.
 */
import { toAnalyticsModule } from '#/analytics/bets';
import type { SelectionSource } from '#/betslip/model/betslipTypes';
import { splitRunnerId } from '#/markets/model/selectors/runnerDetails';
import { SelectionType } from '#/markets/selections/addToBetslipHelper';
import { addToBetslipThunk } from '#/markets/selections/addToBetslipThunk';
import type { SelectionIds } from '#/markets/selections/analytics/describeSelection';
import { preCheckSelectionCanBeMade } from '#/markets/selections/makeCheckedSelection';
import { toCompetitionRecords, toEventRecords } from '#/services/documents/records/eventRecords';
import { toMarketRecords } from '#/services/documents/records/marketRecords';
import {
  receiveCompetitionRecords,
  receiveEventRecords,
  receiveMarkets,
  ReceiveMarketSource,
} from '#/store/content/contentActions';
import type { ById, MarketRecord } from '#/store/content/contentRecords';
import type { AppThunk, RootState } from '#/store/storeTypes';
import type { AddToBetslipPayload } from './pageMessages';

/**
 * The markets that the app lacks, or of which it lacks a selection. What it knows of a market itself is younger than the
 * page: only the missing selections are added to that.
 */
function getMarketsToAddForSelections(
  { cache }: RootState,
  sent: ById<MarketRecord>,
  selections: readonly SelectionIds[],
) {
  const news: Record<string, MarketRecord> = {};
  for (const [marketId, market] of Object.entries(sent)) {
    if (!market) continue;
    const known = cache.cmsContent.markets[marketId];
    const isWanted = (selectionId: number) =>
      selections.some((selection) => selection.marketId === marketId && selection.selectionId === selectionId);
    const isKnown = (selectionId: number) => known?.runners?.some((runner) => runner.selectionId === selectionId);
    // Runners that the page sends without selecting them are left out: if runner 1 is known and 7,
    // 8 and 9 are sent, of which 7 and 8 are selected, the record ends up with 1, 7 and 8.
    const missing = market.runners?.filter(({ selectionId }) => isWanted(selectionId) && !isKnown(selectionId)) ?? [];
    // An unknown market is taken whole, unselected runners included. A known one is copied with
    // the missing runners at its end, because records in the store must not be changed in place.
    if (!known) news[marketId] = market;
    else if (missing.length > 0) news[marketId] = { ...known, runners: [...(known.runners ?? []), ...missing] };
  }
  return news;
}

/** Puts a page's selections on the betslip, all or none, by the checks that a press on a price goes through. */
export function crossSellWebviewAddToBetslip(
  { ids, markets, events, competitions, analyticsModule, crossSellTab, eventLabel }: AddToBetslipPayload,
  source: SelectionSource,
  onRejected: (ids: readonly string[]) => void,
): AppThunk {
  return (dispatch, getState) => {
    const selections = ids.map(splitRunnerId);
    const news = getMarketsToAddForSelections(getState(), toMarketRecords(markets), selections);
    // The checks below are given only ids, so the records have to be in the store before they run.
    // They stay there even if the selections are refused.
    dispatch(receiveMarkets({ markets: news, marketsIdsToRemove: [] }, false, ReceiveMarketSource.xSell));
    dispatch(receiveEventRecords({ events: toEventRecords(events) }));
    dispatch(receiveCompetitionRecords({ competitions: toCompetitionRecords(competitions) }));

    let isRejected = false;
    const reject = () => {
      isRejected = true;
      onRejected(ids);
    };
    for (const runner of selections) {
      dispatch(preCheckSelectionCanBeMade({ runner, source, onToggleBlocked: reject }));
      // Leaves at the first refusal, when nothing has been added yet. If 1-1 is refused, 1-9 isn't
      // checked any more, and the page hears once about both.
      if (isRejected) return;
    }
    // A check of one selection can't see the sum: with a limit of three and two taken, each of two
    // more would fit alone, but together they make four and are refused here through onError.
    dispatch(
      addToBetslipThunk({
        selections,
        selectionType:
          selections.length > 1 ? SelectionType.ADD_MULTIPLE_SELECTIONS : SelectionType.ADD_SINGLE_SELECTION,
        analyticsModule: toAnalyticsModule(analyticsModule),
        source,
        crossSellTab,
        eventLabel,
        onError: reject,
      }),
    );
  };
}
