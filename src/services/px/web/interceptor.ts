import axios, { type AxiosInstance } from 'axios';
import { type ChallengeResult, CorePxChallengeResult } from '../challengeResult';

export type HandleFailedRequest = (body: unknown, status: number, url: string) => Promise<ChallengeResult>;
type Client = Pick<AxiosInstance, 'request'>;

/** A failed challenge is shown again until it is passed; only then is the request sent once more. */
export async function interceptResponseHandler(
  handleFailedRequest: HandleFailedRequest,
  failure: unknown,
  client: Client,
  retry: boolean,
): Promise<unknown> {
  if (!axios.isAxiosError(failure) || !failure.response) throw failure;
  const { data, status } = failure.response;
  let result: ChallengeResult;
  do {
    // oxlint-disable-next-line no-await-in-loop -- one showing after the other
    result = await handleFailedRequest(data, status, '');
  } while (result.type === CorePxChallengeResult.Unsuccessful);

  if (result.type !== CorePxChallengeResult.Successful || !retry) throw failure;
  return client.request(failure.response.config);
}

export const interceptResponse =
  (handleFailedRequest: HandleFailedRequest, client: Client, retry: boolean) => (failure: unknown) =>
    interceptResponseHandler(handleFailedRequest, failure, client, retry);
