import type { ApolloClient } from '@apollo/client';
import { getExperienceBySportexIdDocuments } from './getExperienceBySportexIdDocuments';

/** A game's cards as they came, if they have been asked for. Nothing is sent. */
export const readCachedExperience = (client: ApolloClient | undefined, eventId: string) =>
  client?.cache.readQuery({ query: getExperienceBySportexIdDocuments().query, variables: { eventId } })
    ?.getExperienceBySportexId;

export function forgetExperience({ cache }: ApolloClient, eventId: string) {
  cache.evict({ id: 'ROOT_QUERY', fieldName: 'getExperienceBySportexId', args: { sportexEventId: eventId } });
  cache.gc();
}
