import { HostType } from '#/config/environment/hostTypes';
import type { PulseAnswer } from '../documents/live/pulseCards';
import { getResponseAgeHeaders } from '../http/answers';
import type { HttpClient, OperationHandle, ServiceResponse } from '../http/httpTypes';
import { requestsTo } from '../http/requests';

export function pulseMethods(api: HttpClient) {
  const { get } = requestsTo(api, { host: HostType.PULSE });
  return {
    getPulseCards: {
      /** For all events, for one by its id, or for those with a tag. */
      fetch: (region: string, eventIdOrTag?: number | string) => {
        const scope = typeof eventIdOrTag === 'number' ? { event: eventIdOrTag } : { tag: eventIdOrTag };
        return get(
          '/cards',
          { needs: { cards: [{ id: 'any' }] }, query: { state: region, includeParlays: true, ...scope } },
          (answer: ServiceResponse<PulseAnswer>) => ({ ...answer.data, ...getResponseAgeHeaders(answer) }),
        );
      },
    },
  };
}

function getMessage(error: unknown): string {
  if (typeof error !== 'object' || error === null) return String(error);
  if ('message' in error) return String(error.message);
  return 'status' in error ? `status ${String(error.status)}` : 'unknown';
}

/** A placed bet that the device follows outside the app. */
export function liveActivityMethods(api: HttpClient) {
  const { post } = requestsTo(api, {
    host: HostType.LIVE_ACTIVITY,
    accountRequest: true,
    requiresAccountAuth: true,
    requiresRegion: true,
  });
  return {
    subscribe: {
      fetch(eventId: number | string, marketSelections: readonly unknown[]): OperationHandle<{ data?: unknown }> {
        const { promise, cancelToken } = post<{ data?: unknown }>(
          '/liveActivity/subscribe',
          { eventId: Number(eventId), marketSelections },
          { needs: {} },
        );
        // Without the failure itself, which holds the headers of the request: callers show and report this error.
        const toSubscriptionError = (error: unknown) => {
          throw new Error(`Error subscribing to Live Activity: ${getMessage(error)}`);
        };
        return { promise: promise.catch(toSubscriptionError), cancelToken };
      },
    },
  };
}
