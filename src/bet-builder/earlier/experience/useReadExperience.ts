import { useSyncExternalStore } from 'react';
import { getExperienceBySportexIdDocuments } from './getExperienceBySportexIdDocuments';
import { readCachedExperience } from './readCachedExperience';
import { useBetBuilderClient } from './useBetBuilderClient';
import { useGetEventIdForExperience } from './useGetEventIdForExperience';
import { validateExperience } from './validateExperience';

const nothingToWatch = () => () => {};

/** The game's cards, if they have been asked for. Nothing is sent; who has no bet builder has none. */
export function useReadExperience() {
  const eventId = useGetEventIdForExperience();
  const client = useBetBuilderClient();
  const { query } = getExperienceBySportexIdDocuments();
  const read = () => readCachedExperience(client, eventId);
  const record = useSyncExternalStore(
    client
      ? (notify) => client.cache.watch({ query, variables: { eventId }, optimistic: false, callback: notify })
      : nothingToWatch,
    read,
    read,
  );
  return { experience: validateExperience(record) };
}
