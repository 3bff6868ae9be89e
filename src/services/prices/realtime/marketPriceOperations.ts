import { ApolloClient, gql, InMemoryCache, type TypedDocumentNode } from '@apollo/client';
import type { DocumentNode } from 'graphql';
import { map, type Observable } from 'rxjs';
import type { Analytics } from '#/analytics/analyticsTypes';
import type { EnvironmentFlag } from '#/config/environment/hostTypes';
import { readAnswer } from '../../documents/readAnswer';
import type { MarketPriceRecord } from '../priceAnswers';
import { createAppSyncLink } from './createAppSyncLink';
import { type AppSyncConfig, marketPriceAppSyncConfig } from './marketPriceAppSyncConfig';

export type MarketPriceClient = ApolloClient;

const PRICE_FIELDS = /* GraphQL */ `
  id
  marketId
  inplay
  marketStatus
  runnerDetails {
    selectionId
    handicap
    runnerStatus
    winRunnerOdds {
      americanDisplayOdds {
        americanOdds
        americanOddsInt
      }
      decimalDisplayOdds {
        decimalOdds
      }
      fractionalDisplayOdds {
        numerator
        denominator
      }
      trueOdds {
        decimalOdds {
          decimalOdds
        }
        fractionalOdds {
          numerator
          denominator
        }
      }
    }
  }
`;

interface MarketIds {
  ids: readonly string[];
}

// Functions: the library reads a document when it is made, and the start of the app needs none.

interface MarketPrices {
  /** A market that the service doesn't know is absent. */
  getMarketPrices: (MarketPriceRecord | undefined)[];
}

const pricesQuery = (): TypedDocumentNode<MarketPrices, MarketIds> => gql`
  query getMarketPrices($ids: [String]) {
    getMarketPrices(ids: $ids) { ${PRICE_FIELDS} }
  }
`;

interface MarketPriceUpdate {
  onUpdateMarketPrice?: MarketPriceRecord;
}

const onUpdateMarketPrice = (): TypedDocumentNode<MarketPriceUpdate, MarketIds> => gql`
  subscription onUpdateMarketPrice($ids: [String]) {
    onUpdateMarketPrice(ids: $ids) { ${PRICE_FIELDS} }
  }
`;

/** The same, with the time of the change, from which the delay is worked out. */
const onUpdateMarketPriceTimeStamp = (): TypedDocumentNode<MarketPriceUpdate, MarketIds> => gql`
  subscription onUpdateMarketPriceTimeStamp($ids: [String]) {
    onUpdateMarketPrice(ids: $ids) { ${PRICE_FIELDS} updatedAt }
  }
`;

/** Sends documents as they are written. */
class PlainCache extends InMemoryCache {
  override transformDocument(document: DocumentNode) {
    return document;
  }
}

export const createMarketPriceClient = (
  config: AppSyncConfig,
  analytics: Pick<Analytics, 'logDev'>,
): MarketPriceClient => new ApolloClient({ link: createAppSyncLink(config, analytics), cache: new PlainCache() });

/** The client of an environment, for the customer's region. */
export function MarketPriceGraphQLClient(
  target: EnvironmentFlag,
  region = '',
  analytics: Pick<Analytics, 'logDev'>,
  country?: string,
): MarketPriceClient {
  const config = marketPriceAppSyncConfig(target, country);
  const inRegion = (address: string) => address.replace('{REGION}', region.toLowerCase());
  return createMarketPriceClient(
    {
      ...config,
      aws_appsync_graphqlEndpoint: inRegion(config.aws_appsync_graphqlEndpoint),
      aws_appsync_wssEndpoint: config.aws_appsync_wssEndpoint && inRegion(config.aws_appsync_wssEndpoint),
    },
    analytics,
  );
}

// Prices never enter the client's cache: the store keeps them.
const fetchPolicy = 'no-cache';

export async function getMarketPrices(
  client: MarketPriceClient,
  ids: readonly string[],
): Promise<readonly MarketPriceRecord[]> {
  const { data } = await client.query({ query: pricesQuery(), variables: { ids }, fetchPolicy });
  const needs = { getMarketPrices: [] } as const;
  const { getMarketPrices: records } = readAnswer<MarketPrices>(data, 'The realtime price service', needs, {
    keepsPlaces: true,
  });
  return records.filter((record) => record !== undefined);
}

/** One stream for each batch; nothing is sent until somebody subscribes to it. */
export function subscribeToMarketPrices(
  client: MarketPriceClient,
  batches: readonly (readonly string[])[],
  hasTimeStamp = false,
): Observable<{ data?: MarketPriceUpdate | null }>[] {
  const query = hasTimeStamp ? onUpdateMarketPriceTimeStamp : onUpdateMarketPrice;
  return batches.map((ids) =>
    client.subscribe({ query: query(), variables: { ids }, fetchPolicy }).pipe(
      // The client tells of an error as of any other result.
      map(({ data, error }) => {
        if (error) throw error;
        return { data };
      }),
    ),
  );
}
