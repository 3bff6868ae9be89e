import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { useRequestFor } from '#/services/http/hooks/useRequestFor';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { statsEventIdsReceived } from '../model/statistics/statisticsSlices';

/** Learns once for a page which events have statistics. Until then their markets offer none. */
export function useStatsEventIdsAPI() {
  const { methods } = useDependencies();
  const dispatch = useStoreDispatch();
  useRequestFor('events', {
    start: () => methods[HostType.IPS].getCouponStatsEventIds.fetch(),
    onSuccess: (eventIds) => dispatch(statsEventIdsReceived(eventIds)),
  });
}
