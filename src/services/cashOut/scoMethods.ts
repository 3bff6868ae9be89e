import { AxiosHeaders } from 'axios';
import { HostType } from '#/config/environment/hostTypes';
import type { HttpClient, ServiceResponse } from '../http/httpTypes';
import { requestsTo } from '../http/requests';

/** From the quote that the customer has confirmed. */
export interface CashOutRequest {
  quote: number;
  betDelay?: number;
  cashOutToken?: string;
  betId: string;
}

interface VoidAnswer {
  respStatus?: string;
  /** What the token gave back, in dollars. */
  tokenValue?: number;
}

/** Has the form of a refused request, so that callers read both kinds of refusal alike. */
const refusalFor = (reason: string | undefined) => ({
  data: { reason },
  status: 200,
  statusText: '',
  headers: {},
  config: { headers: new AxiosHeaders() },
});

/** The two commands that move money on a placed bet. */
export function scoMethods(api: HttpClient) {
  const { post } = requestsTo(api, {
    host: HostType.SCO,
    isNeverGivenUp: true,
    requiresAuth: true,
    requiresApplicationKey: true,
  });
  return {
    /** Fulfils whatever the service decided: `respStatus` tells. */
    requestCashout: {
      fetch: (request: CashOutRequest) =>
        post<{ respStatus?: string }>('/api/sports/fixedodds/transactional/v1.0/cashoutBet', request, { needs: {} }),
    },
    requestVoidBetToken: {
      fetch: (tokenRef: string, betId: string) =>
        post(
          '/api/sports/fixedodds/transactional/v1.0/voidBetToken',
          { tokenRef, betId },
          { needs: {}, requiresGeoComply: true },
          ({ data }: ServiceResponse<VoidAnswer>) => {
            if (data.respStatus !== 'SUCCESS') throw refusalFor(data.respStatus);
            return data;
          },
        ),
    },
  };
}
