import { ApolloLink, HttpLink, Observable } from '@apollo/client';
import { getOperationAST, OperationTypeNode, print } from 'graphql';
import { catchError, throwError } from 'rxjs';
import type { Analytics } from '#/analytics/analyticsTypes';
import type { EventName, EventNames } from '#/analytics/catalogue/eventNames';
import { LogLevel } from '#/config/monitoring/logLevel';
import { AppSyncSubscriptionClient, type GraphqlOperation } from './appSyncSubscriptionClient';
import type { AppSyncConfig } from './marketPriceAppSyncConfig';

/** Rows of the event catalogue, which lies in a room above. */
const AppSyncEvent = {
  APP_SYNC_CONNECTED: 'App Sync Connected',
  APP_SYNC_CONNECTING: 'App Sync Connecting',
  APP_SYNC_DISCONNECTED: 'App Sync Disconnected',
  APP_SYNC_ERROR: 'App Sync Error',
  APP_SYNC_RECONNECTED: 'App Sync Reconnected',
  APP_SYNC_RECONNECTING: 'App Sync Reconnecting',
} as const satisfies Partial<typeof EventNames>;

const CONNECTION_TIMEOUT_IN_MS = 300_000;

const keyHeaderNames: Partial<Record<string, string>> = { API_KEY: 'x-api-key', PIR_AUTH_KEY: 'Authorization' };

/** The service wants every subscription authorised, not only the connection. */
const createAppSyncGraphQLOperationAdapter = (headers: Record<string, string>) => (operation: GraphqlOperation) => ({
  data: JSON.stringify(operation),
  extensions: { authorization: headers },
});

const isSubscriptionOperation = ({ query, operationName }: ApolloLink.Operation): boolean =>
  getOperationAST(query, operationName)?.operation === OperationTypeNode.SUBSCRIPTION;

/** The service says in a plain record why it ends a subscription. */
const toError = (payload: unknown) => new Error(JSON.stringify(payload) ?? 'The service gave no reason.');

const toBase64 = (value: object) => btoa(JSON.stringify(value));

/** The way of every GraphQL operation: subscriptions over a websocket, all else over HTTP. */
export function createAppSyncLink(config: AppSyncConfig, analytics: Pick<Analytics, 'logDev'>): ApolloLink {
  const { aws_appsync_authenticationType: keyType, aws_appsync_graphqlEndpoint: endpoint } = config;
  const keyHeader = keyHeaderNames[keyType];
  if (!keyHeader) throw new Error(`Unsupported appsync auth type for create-appsync-link: ${keyType}`);

  const host = endpoint.replace(/^https?:\/\//, '').replace(/\/graphql$/, '');
  const wssUrl =
    config.aws_appsync_wssEndpoint ??
    endpoint.replace('https://', 'wss://').replace('appsync-api', 'appsync-realtime-api');
  const headers = { [keyHeader]: config.aws_appsync_apiKey, host };

  const report = (event: EventName) => () => analytics.logDev(event, { wssUrl }, LogLevel.DEBUG);
  const client = new AppSyncSubscriptionClient(
    `${wssUrl}?header=${encodeURIComponent(toBase64(headers))}&payload=${toBase64({})}`,
    {
      timeoutInMs: CONNECTION_TIMEOUT_IN_MS,
      adaptOperation: createAppSyncGraphQLOperationAdapter(headers),
      onConnected: report(AppSyncEvent.APP_SYNC_CONNECTED),
      onConnecting: report(AppSyncEvent.APP_SYNC_CONNECTING),
      onReconnected: report(AppSyncEvent.APP_SYNC_RECONNECTED),
      onReconnecting: report(AppSyncEvent.APP_SYNC_RECONNECTING),
      onDisconnected: report(AppSyncEvent.APP_SYNC_DISCONNECTED),
      // The platform's own error event names the full address, and the address holds the key.
      onError(error) {
        console.warn('AppSyncSubscriptionClient error', error.message);
        analytics.logDev(AppSyncEvent.APP_SYNC_ERROR, { wssUrl, error }, LogLevel.ERROR);
      },
    },
  );

  const socketLink = new ApolloLink(
    ({ query, variables, operationName }) =>
      new Observable((observer) =>
        client
          .request<ApolloLink.Result>({ query: print(query), variables, operationName })
          .pipe(catchError((payload) => throwError(() => toError(payload))))
          .subscribe(observer),
      ),
  );
  const httpLink = new HttpLink({ uri: endpoint, headers });
  return ApolloLink.split(isSubscriptionOperation, socketLink, httpLink);
}
