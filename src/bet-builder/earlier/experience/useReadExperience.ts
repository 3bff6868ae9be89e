import { useSyncExternalStore } from 'react';
import { getExperienceBySportexIdDocuments } from './getExperienceBySportexIdDocuments';
import { useBetBuilderClient } from './useBetBuilderClient';
import { useGetEventIdForExperience } from './useGetEventIdForExperience';
import { validateExperience } from './validateExperience';

const nothingToWatch = () => () => {};

/** The game's cards, if they have been asked for. Nothing is sent; who has no bet builder has none. */
export function useReadExperience() {
  const eventId = useGetEventIdForExperience();
  const cache = useBetBuilderClient()?.cache;
  const { query } = getExperienceBySportexIdDocuments();
  const read = () => cache?.readQuery({ query, variables: { eventId } })?.getExperienceBySportexId;
  const record = useSyncExternalStore(
    cache
      ? (notify) => cache.watch({ query, variables: { eventId }, optimistic: false, callback: notify })
      : nothingToWatch,
    read,
    read,
  );
  return { experience: validateExperience(record) };
}
