import { ApolloClient, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { type ReactNode, useMemo } from 'react';
import type { Dependencies } from '#/app/dependencies';
import { ApiKey } from '#/config/environment/hostTypes';
import { useDependencies } from '#/config/dependencies/DependencyContext';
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

/** Gives the bet builder its GraphQL client: one for as long as the container lives, so that its cache lasts. */
export function BetBuilderClientProvider({ children }: { children: ReactNode }) {
  const { analytics, featureFlags, runtimeEnv } = useDependencies();
  const client = useMemo(() => {
    const config = getAppSyncConfig({ featureFlags, runtimeEnv });
    return config && new ApolloClient({ link: createAppSyncLink(config, analytics), cache: createExperienceCache() });
  }, [analytics, featureFlags, runtimeEnv]);
  return client ? <ApolloProvider client={client}>{children}</ApolloProvider> : children;
}
