import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { getEventStatus } from '../../model/selectors/eventSelectors';

/** The service that lays out a game's cards, and what each request to it begins with. */
export function useBuilderService(eventId: string) {
  const { methods, store } = useDependencies();
  return {
    store,
    service: methods[HostType.CHAPI],
    buildRequest() {
      const { status, structure } = getEventStatus(store.getState(), eventId)?.logicalClock ?? {};
      return { highWaterMark: { status, structure }, sportexEventId: Number(eventId) };
    },
  };
}
