import { EventContentDisplayTypes } from '#/services/documents/content';
import type { RootState } from '#/store/storeTypes';

interface OfEvent {
  eventId?: number;
}

export const getEventRecord = (state: RootState, { eventId }: OfEvent) =>
  eventId === undefined ? undefined : state.cache.eventRecords[eventId];

/** The event's own promotions are told beside its first market. */
export const createGetIsFirstMarketOnDefaultTab = () => (state: RootState, marketId: string | undefined) => {
  if (!marketId) return false;
  const record = getEventRecord(state, { eventId: state.cache.cmsContent.markets[marketId]?.eventId });
  const tab = record?.tabs.tabRecords.find(({ id }) => id === record.defaultTab);
  // Tabs that came together share their list of markets: only the rows tell which is the first of one tab.
  const rows = record?.displayDataPerPill[tab?.title ?? '']?.listData ?? [];
  return rows.find((row) => row.type === EventContentDisplayTypes.MarketName)?.marketIds[0] === marketId;
};
