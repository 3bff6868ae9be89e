/*
 * Finds the pill bar in a list, selects a pill and puts that pill's content in the run of rows
 * after the bar. A press takes its pills from the state, while new content supplies them from the
 * bar's own item; both report the pill first and then go through selectPill, which also narrows
 * polling where the flag is on. Changing to another tab starts from the first pill without
 * reporting.
 */
import { EventNames } from '#/analytics';
import { Flag } from '#/config/flags/flag';
import { dduiAnalyticsHandler } from './dduiAnalytics';
import { contentOf } from './emptyContent';
import { findSelectedItem } from './findSelectedItem';
import { replaceControlledItems, unwrap, withList } from './listData';
import { ComponentNames, DataDrivenUiControlledContent } from './pageVocabulary';
import type {
  DataDrivenUiItem,
  DduiScreenState,
  ParlayCarouselItem,
  PillBarItem,
  PillRecord,
  ScreenActionHandler,
  ScreenActionServices,
} from './screenStateTypes';

type Items = readonly DataDrivenUiItem[];

/**
 * A Set keeps the first occurrence, so the order of the ids survives: 1, 2, 1 becomes 1, 2.
 */
const unique = <Id>(ids: readonly Id[]) => [...new Set(ids)];
const defined = <Value>(values: readonly (Value | undefined)[]) => values.filter((value) => value !== undefined);

/** What the popular parlays under the tabs refer to. */
export function getCarouselAttachments(items: Items = []) {
  // Unwrapping first finds a carousel inside FilteredContent too. Without one, the maps and the id
  // lists are empty.
  const carousel = unwrap(items).find(({ component }) => component === ComponentNames.PARLAY_CAROUSEL_UNDER_TABS);
  const { markets = {}, events = {}, competitions = {} } = (carousel as ParlayCarouselItem)?.bo?.attachments ?? {};
  return {
    markets,
    events,
    competitions,
    marketIds: defined(Object.values(markets).map((market) => market?.marketId)),
    eventIds: defined(Object.values(events).map((event) => event?.eventId)),
  };
}

export const mergeIds = <Id>(own: readonly Id[], ofCarousel: readonly Id[]) => unique([...own, ...ofCarousel]);

export const findPillBar = (items: Items) => items.findIndex(({ component }) => component === ComponentNames.PILL_BAR);

/** Shows the content of the pill under the bar at that place, and polls for it. */
export function selectPill(
  state: DduiScreenState,
  pillBarIndex: number,
  pills: readonly PillRecord[],
  position: number,
): DduiScreenState {
  // Undefined where the bar has no pills. Then the run is emptied without a placeholder, whereas a
  // pill that has no content shows the empty state.
  const pill = pills[position];
  const { PILL_CONTROLLED } = DataDrivenUiControlledContent;
  const shown = withList(
    state,
    replaceControlledItems(state.listData.items, pillBarIndex, pill && contentOf(pill), PILL_CONTROLLED),
  );
  // The pills are kept with their content, so that a later press can show it without searching the
  // list.
  const next = { ...shown, pillBarData: { selectedPillId: pill?.id ?? '', pills, selectedPillIndex: position } };
  // With the flag off, the polled ids stay as they were.
  if (!QVFeatureFlags.get(Flag.PLIM_ONLY_POLL_MARKETS_FOR_SELECTED_PILL)) return next;
  // Read from the new list, so markets of a carousel that is still shown go on being polled beside
  // those of the pill.
  const { marketIds } = getCarouselAttachments(next.listData.items);
  const interestedPollingData = {
    ...next.interestedPollingData,
    marketIds: mergeIds(pill?.marketIds ?? [], marketIds),
  };
  return { ...next, interestedPollingData };
}

interface PillContext {
  tab: unknown;
  tabPosition: number | undefined;
}

function logPill(
  pill: PillRecord | undefined,
  couponPillPosition: number,
  { tab, tabPosition }: PillContext,
  services: ScreenActionServices,
) {
  dduiAnalyticsHandler({
    eventName: EventNames.MARKET_FILTER_APPLIED,
    payload: { Module: 'coupon_pills', tab, tabPosition, couponPillPosition },
    logScreenParamKeys: { couponPillActive: pill?.label, couponPillPosition },
    ...services,
  });
}

/** New content has come: its pill bar goes on with the pill that was selected. */
export function getPillBarStateUpdate(
  state: DduiScreenState,
  context: PillContext,
  services: ScreenActionServices,
): DduiScreenState {
  const index = findPillBar(state.listData.items);
  // Pages without pill data and content without a bar keep the state, and nothing is logged.
  if (!state.pillBarData || index < 0) return state;
  const { items: pills = [] } = state.listData.items[index] as PillBarItem;
  // The pill is found by id and not by place: with y selected, new pills w, y give position 1. If
  // the id is gone, the first pill takes over.
  const { selectedItem: pill, position } = findSelectedItem(pills, state.pillBarData.selectedPillId);
  logPill(pill, position, context, services);
  return selectPill(state, index, pills, position);
}

/** Another tab has its pill bar from the first pill on. */
export function selectFirstPill(state: DduiScreenState): DduiScreenState {
  const index = findPillBar(state.listData.items);
  if (index < 0) return state;
  // The old selectedPillId is not looked at, even if the new bar has a pill of that id.
  return selectPill(state, index, (state.listData.items[index] as PillBarItem).items ?? [], 0);
}

interface PillPress {
  selectedPillId: string;
  pillBarIndex: number;
}

export const pillBarClickAction: ScreenActionHandler<PillPress> = (state, { payload }, services) => {
  if (!state.pillBarData) return state;
  const { pills } = state.pillBarData;
  const { selectedItem: pill, position } = findSelectedItem(pills, payload.selectedPillId);
  const { selectedTabId = '', tabs = [] } = state.tabBarData ?? {};
  // Stays undefined on pages without tabs or before one is selected, so that no position is
  // reported for them.
  const tabPosition = selectedTabId && tabs.length > 0 ? tabs.findIndex(({ id }) => id === selectedTabId) : undefined;
  logPill(pill, position, { tab: services.analytics.getCurrentScreenParams('tabActive'), tabPosition }, services);
  // The bar's index comes from the press and isn't looked up again, so it must be its place in the
  // current list.
  return selectPill(state, payload.pillBarIndex, pills, position);
};
