/*
 * Decides what becomes of a failed request. Failures without an answer and requests out of repeats
 * are thrown on; the others go to the handler, which is asked again while the challenge is failed.
 * The original failure is what the caller gets unless the request is repeated.
 */
import axios, { type AxiosInstance } from 'axios';
import { type ChallengeResult, CorePxChallengeResult } from '../challengeResult';
import { canBeRepeated, repeatRequest } from '../repeatRequest';

type HandleFailedRequest = (body: unknown, status: number, url: string) => Promise<ChallengeResult>;
type Client = Pick<AxiosInstance, 'request'>;

/** A failed challenge is shown again until it is passed: nothing else takes it away from the page. */
export function untilPassed(handleFailedRequest: HandleFailedRequest): HandleFailedRequest {
  return async (...refusal) => {
    let result: ChallengeResult;
    do {
      result = await handleFailedRequest(...refusal);
    } while (result.type === CorePxChallengeResult.Unsuccessful);
    return result;
  };
}

/** Once the challenge is passed, the request is sent again. */
export async function interceptResponseHandler(
  handleFailedRequest: HandleFailedRequest,
  failure: unknown,
  client: Client,
  retry: boolean,
): Promise<unknown> {
  // Without a response, as when the network fails, there is no body that could describe a
  // challenge.
  if (!axios.isAxiosError(failure) || !failure.response) throw failure;
  const { data, status, config } = failure.response;
  // Counts 0, 1 and 2 go on; at 3 the refusal reaches the caller without another captcha.
  if (!canBeRepeated(config)) throw failure;
  const result = await untilPassed(handleFailedRequest)(data, status, '');
  // With retry off the customer still has to pass the challenge, but sending again is left to the
  // caller.
  if (result.type !== CorePxChallengeResult.Successful || !retry) throw failure;
  return repeatRequest(client, config, result);
}

export const interceptResponse =
  (handleFailedRequest: HandleFailedRequest, client: Client, retry: boolean) => (failure: unknown) =>
    interceptResponseHandler(handleFailedRequest, failure, client, retry);
