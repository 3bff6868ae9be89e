import type { Dependencies } from '#/app/dependencies';
import { HostType } from '#/config/environment/hostTypes';
import { PageContentRoutes } from './screenState/pageVocabulary';
import { pageToken } from './useGetDataDrivenContent';

/** Which odds the page of a game asks the gateway for. */
export const eventOddsRequest = (eventId: number) => ({
  endpoint: PageContentRoutes.EVENTPAGE,
  queryParams: { eventId: String(eventId) },
});

/** Asks for them while the page is still on its way. */
export function askForEventOdds({ methods }: Dependencies, eventId: number) {
  const { endpoint, queryParams } = eventOddsRequest(eventId);
  methods[HostType.GATEWAY_BASE_URL].getDataDrivenContent.fetchAhead(endpoint, pageToken(undefined), queryParams);
}
