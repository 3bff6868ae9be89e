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
  return tab !== undefined && record?.displayDataPerPill[tab.title]?.allMarketIds[0] === marketId;
};
