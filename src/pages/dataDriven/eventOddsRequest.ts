import type { Dependencies } from '#/app/dependencies';
import { HostType } from '#/config/environment/hostTypes';
import { PageContentRoutes } from './screenState/pageVocabulary';
import { askForPage } from './useGetDataDrivenContent';

/** Which odds the page of a game asks the gateway for. */
export const eventOddsRequest = (eventId: number) => ({
  endpoint: PageContentRoutes.EVENTPAGE,
  queryParams: { eventId: String(eventId) },
});

/** Asks for them while the page is still on its way. The answer tells whether there is a layout. */
export async function askForEventOdds({ methods }: Dependencies, eventId: number): Promise<boolean> {
  const { fetchAhead } = methods[HostType.GATEWAY_BASE_URL].getDataDrivenContent;
  const { content } = await askForPage(fetchAhead, eventOddsRequest(eventId)).promise;
  return content !== undefined;
}
