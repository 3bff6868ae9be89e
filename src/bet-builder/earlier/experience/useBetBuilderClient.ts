import { ApolloClient, InMemoryCache } from '@apollo/client';
import type { Dependencies } from '#/app/dependencies';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ApiKey } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { createAppSyncLink } from '#/services/prices/realtime/createAppSyncLink';

/** Records that have no identity of their own: each lives inside the record that holds it. */
const embeddedTypes = ['Period', 'Player', 'Team', 'Card', 'CardGroup', 'SubCard', 'Template'];

export const createExperienceCache = () =>
  new InMemoryCache({
    typePolicies: {
      ...Object.fromEntries(embeddedTypes.map((type) => [type, { keyFields: false }])),
      Query: { fields: { getActiveExperiences: { merge: false } } },
    },
  });

/** Where the bet builder's experiences come from; nothing for those who have no bet builder. */
export function getAppSyncConfig({ featureFlags, runtimeEnv }: Pick<Dependencies, 'featureFlags' | 'runtimeEnv'>) {
  return featureFlags.get(Flag.ZEP_ENABLE_KELVORA_TAB) ? runtimeEnv.getApiKey(ApiKey.OBP) : undefined;
}

/** One for as long as the container lives, so that its cache lasts. */
export const betBuilderClients = new WeakMap<Dependencies['runtimeEnv'], ApolloClient>();

/** The bet builder's GraphQL client. It isn't among the app's providers: the start would have to wait for its library. */
export function useBetBuilderClient(): ApolloClient | undefined {
  const { analytics, featureFlags, runtimeEnv } = useDependencies();
  const known = betBuilderClients.get(runtimeEnv);
  if (known) return known;
  const config = getAppSyncConfig({ featureFlags, runtimeEnv });
  if (!config) return undefined;
  const client = new ApolloClient({ link: createAppSyncLink(config, analytics), cache: createExperienceCache() });
  betBuilderClients.set(runtimeEnv, client);
  return client;
}
