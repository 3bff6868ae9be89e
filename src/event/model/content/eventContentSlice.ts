/*
 * Keeps a record per event id of what its page shows, and turns documents, bets, closings, prices
 * and tab choices into new records. A document builds or renews a record through
 * `stateFromEventDoc`; the other actions go through `change`, which ignores events without a
 * record, so the document has to come before the bets. `opensBets` remembers that a link asked for
 * the bets tab until `withBets` can open it. Reducers here return values instead of editing the
 * draft, and `change` hands back the old state when an update returns the record it got.
 */
import { createSlice, original, type PayloadAction, type Reducer } from '@reduxjs/toolkit';
import { dequal } from 'dequal';
import { Flag } from '#/config/flags/flag';
import { RouteNames } from '#/config/routes/routeNames';
import { formatStringToSafePathComponent } from '#/config/text/safePathComponent';
import { mergeMarketBlurbs } from '#/markets/model/layout/blurbText';
import type { MyBetDetails } from '#/services/documents/myBetRecords';
import { NO_BLURBS } from '#/services/documents/pages/pageDocuments';
import { EVENT_CONTENT_RECEIVED, EVENT_UNMOUNT, type eventUnmount } from '#/store/content/contentActions';
import type { TabRecord } from '#/store/content/tabbedContent';
import { BETS_TAB_ID } from '../betsTab';
import { emptyMarketIds, type EventContentRecord, type EventDocument, type EventRecords } from './eventContentRecords';
import { withoutClosedMarkets, withPricedMarkets } from './marketUpdates';
import { displayDataFromLayoutEventDoc, pillDataFromLayoutEventDocument } from './pillRows';

interface OfEvent {
  eventId: number;
}

const betsTabTitle = () => QVLocalisedString('eventBets.tab.title');

const createBetsTab = (activeBets: number): TabRecord => ({
  id: BETS_TAB_ID,
  title: betsTabTitle(),
  cards: [],
  counter: activeBets,
});

/**
 * Ids become strings here, since tabs are compared with === further on.
 */
const toTabRecord = ({ id, title = '', cards }: NonNullable<EventDocument['tabs'][string]>): TabRecord => ({
  id: String(id),
  title,
  cards: cards.map((card) => ({ id: String(card.id) })),
});

/** A route names its tab as it stands after a press, or in the form of an address from outside. */
export function findTabIdByPathTitle(
  pathTitle: string,
  tabs: readonly Pick<TabRecord, 'id' | 'title'>[],
): string | undefined {
  // Both sides are put in the same form, so 'my-bets' and 'My Bets' meet. Of two tabs with equal
  // titles the last one wins.
  const wanted = formatStringToSafePathComponent(pathTitle);
  return tabs.findLast(({ title }) => formatStringToSafePathComponent(title) === wanted)?.id;
}

function chooseTabs(document: EventDocument, previous: EventContentRecord | undefined) {
  const { selectedTabName, preventBetsTab, tabs, tabsDisplayOrder } = document;
  const ofDocument = tabsDisplayOrder.flatMap((id) => (tabs[id] ? [toTabRecord(tabs[id])] : []));
  // The flag overrules `preventBetsTab`; with the flag off, a document that sets it drops the tab.
  const keepsBets = QVFeatureFlags.get(Flag.FEZZA_EVENT_PAGE_BETS) || !preventBetsTab;
  const betsTab = keepsBets ? previous?.tabs.tabRecords.find(({ id }) => id === BETS_TAB_ID) : undefined;
  // A count of 0 is taken out along with its key, so the tab carries no counter at all.
  const { counter, ...betsTabWithoutCount } = betsTab ?? {};
  const shownBetsTab = betsTab && (counter ? betsTab : (betsTabWithoutCount as TabRecord));
  const tabRecords = shownBetsTab ? [shownBetsTab, ...ofDocument] : ofDocument;

  // Taken from the document's own tabs, so the kept bets tab in front of them doesn't become the
  // default.
  const defaultTab = ofDocument[0]?.id ?? '';
  const named = selectedTabName ? findTabIdByPathTitle(String(selectedTabName), ofDocument) : undefined;
  // The open tab stays open only if it is still among the tabs. A tab named by the document comes
  // before it, and the first tab is the last resort.
  const kept = tabRecords.find(({ id }) => id === previous?.selectedTab)?.id;
  return { tabRecords, defaultTab, selectedTab: named ?? kept ?? defaultTab };
}

const leadsToBets = (pathTitle: string) =>
  findTabIdByPathTitle(pathTitle, [{ id: BETS_TAB_ID, title: betsTabTitle() }]) !== undefined;

const titleOf = (tabRecords: readonly TabRecord[], tabId: string) =>
  tabRecords.find(({ id }) => id === tabId)?.title ?? '';

/**
 * A tab that isn't found gets an empty name. Opening a tab ends a link's wait for the bets, or
 * they would pull the customer away on arrival.
 */
const openTab = (record: EventContentRecord, id: string): EventContentRecord => ({
  ...record,
  selectedTab: id,
  selectedTabName: titleOf(record.tabs.tabRecords, id),
  opensBets: false,
});

function stateFromEventDoc(document: EventDocument, previous: EventContentRecord | undefined): EventContentRecord {
  const { incrementMountCount, selectedTabName } = document;
  // Merged before the rows are made, so that they can also use blurbs from earlier documents.
  const marketBlurbs = mergeMarketBlurbs(previous?.marketBlurbs ?? NO_BLURBS, document.marketBlurbs);
  const { displayDataPerPill, allMarketIds, marketsMissingPrices } = displayDataFromLayoutEventDoc(
    { ...document, marketBlurbs },
    previous?.displayDataPerPill,
  );
  const { tabRecords, defaultTab, selectedTab } = chooseTabs(document, previous);
  // Compared by identity: `emptyMarketIds` marks a page whose last market closed, while a document
  // without markets makes a fresh empty array.
  const isOver = allMarketIds.length === 0 && previous?.allMarketIds === emptyMarketIds;
  return {
    ...previous,
    pills: pillDataFromLayoutEventDocument(document, previous?.pills),
    displayDataPerPill,
    // Once the last market has closed, a document without markets says nothing new.
    allMarketIds: isOver ? emptyMarketIds : allMarketIds,
    marketsMissingPrices,
    marketBlurbs,
    tabs: { routeName: RouteNames.EVENT, tabRecords },
    defaultTab,
    selectedTab,
    selectedTabName: titleOf(tabRecords, selectedTab),
    opensBets: selectedTabName ? leadsToBets(String(selectedTabName)) : previous?.opensBets,
    mountCount: (previous?.mountCount ?? 0) + (incrementMountCount ? 1 : 0),
  };
}

function withBets(record: EventContentRecord, bets: readonly MyBetDetails[]): EventContentRecord {
  // A bet whose `isSettled` is neither true nor false lands in neither list.
  const activeBets = bets.filter(({ isSettled }) => isSettled === false);
  const settledBets = bets.filter(({ isSettled }) => isSettled === true);
  // An earlier bets tab is left out first, so a second answer replaces it and doesn't add another.
  const others = record.tabs.tabRecords.filter(({ id }) => id !== BETS_TAB_ID);
  const eventBets = { activeBets, settledBets };
  if (bets.length === 0) return { ...record, eventBets, opensBets: false };
  const tabs = { ...record.tabs, tabRecords: [createBetsTab(activeBets.length), ...others] };
  const next = { ...record, eventBets, tabs };
  return record.opensBets ? openTab(next, BETS_TAB_ID) : next;
}

function withoutBets({ eventBets: _bets, ...record }: EventContentRecord): EventContentRecord {
  const tabRecords = record.tabs.tabRecords.filter(({ id }) => id !== BETS_TAB_ID);
  const next = { ...record, tabs: { ...record.tabs, tabRecords } };
  // With its tab gone, an open bets tab gives way to the default one; the title is looked up in
  // `next`, after the removal.
  return record.selectedTab === BETS_TAB_ID ? openTab(next, record.defaultTab) : next;
}

/** What a customer has bet is shown on their games' pages, also on those that wait behind others. */
export const withoutEventBets = (records: EventRecords): EventRecords =>
  Object.fromEntries(Object.entries(records).map(([eventId, record]) => [eventId, record && withoutBets(record)]));

type Update<Payload> = (record: EventContentRecord, payload: Payload) => EventContentRecord;

/** Changes the record of an event; an event without one stays unknown. */
function change(
  state: object,
  eventId: number | string | undefined,
  update: (record: EventContentRecord) => EventContentRecord,
) {
  // The plain state beneath the draft. Nested drafts are proxies, and the comparisons by identity
  // in the updates would fail on them.
  const records = original(state) as EventRecords;
  const record = eventId === undefined ? undefined : records[eventId];
  const next = record && update(record);
  // Handing back the same object tells the store that nothing changed.
  return next === record || eventId === undefined ? records : { ...records, [eventId]: next };
}

const onRecord =
  <Payload extends Partial<OfEvent>>(update: Update<Payload>) =>
  (state: object, { payload }: PayloadAction<Payload>) =>
    change(state, payload.eventId, (record) => update(record, payload));

type WithMarkets = OfEvent & { marketIds: readonly string[] };

const initialState: object = {};

/** What the pages of events show. Each update makes new records only of what it changes. */
const eventContentSlice = createSlice({
  name: 'eventRecords',
  initialState,
  reducers: {
    marketClosedInEvent: onRecord<WithMarkets>((record, { marketIds }) => withoutClosedMarkets(record, marketIds)),
    unpricedMarketsUpdated: onRecord<WithMarkets>((record, { marketIds }) => withPricedMarkets(record, marketIds)),
    eventBetsReceived: onRecord<Partial<OfEvent> & { bets: readonly MyBetDetails[] }>((record, { bets }) =>
      withBets(record, bets),
    ),
    eventPulseDataReceived: onRecord<OfEvent & NonNullable<EventContentRecord['pulse']>>(
      (record, { pulseItems, loaded }) => {
        const pulse = { pulseItems, loaded };
        // It is asked for every few seconds, and rarely new.
        return dequal(pulse, record.pulse) ? record : { ...record, pulse };
      },
    ),
    selectTab: onRecord<OfEvent & { id: string }>((record, { id }) => openTab(record, id)),
    clearBetsTabFromEvent: (state, { payload: eventId }: PayloadAction<number | string>) =>
      change(state, eventId, withoutBets),
  },
  // These two actions are defined outside the slice. A document may raise the count of screens,
  // and an unmount lowers it, though not below 0.
  extraReducers: (builder) =>
    builder
      .addCase(
        EVENT_CONTENT_RECEIVED,
        (state, { payload }: PayloadAction<EventDocument, typeof EVENT_CONTENT_RECEIVED>) => {
          // Unlike the updates through `change`, a document creates the record of an event that
          // has none; without an event id it changes nothing.
          const eventId = payload.page?.eventId;
          const records = original(state) as EventRecords;
          return eventId === undefined
            ? records
            : { ...records, [eventId]: stateFromEventDoc(payload, records[eventId]) };
        },
      )
      .addCase(EVENT_UNMOUNT, (state, { payload: { eventId } }: ReturnType<typeof eventUnmount>) =>
        change(state, eventId, (record) => ({
          ...record,
          mountCount: Math.max(0, (record.mountCount ?? 0) - 1),
          opensBets: false,
        })),
      ),
});

export const eventContentActions = eventContentSlice.actions;
export const eventContentReducer: Reducer<EventRecords> = eventContentSlice.reducer as Reducer<EventRecords>;
