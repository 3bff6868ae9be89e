import { AxiosHeaders, type AxiosInstance, type InternalAxiosRequestConfig } from 'axios';
import type { ChallengeResult } from './challengeResult';

/** A service may refuse whatever the customer proves: they aren't asked without end. */
const MOST_REPEATS = 3;

/** The count travels with the request, since each repeat passes the client's own steps again. */
type Repeatable = InternalAxiosRequestConfig & { repeats?: number };

export const canBeRepeated = ({ repeats = 0 }: Repeatable) => repeats < MOST_REPEATS;

/** Sends a refused request again once the customer has passed the challenge. */
export function repeatRequest(
  client: Pick<AxiosInstance, 'request'>,
  refused: Repeatable,
  { newHeaders }: ChallengeResult,
) {
  const headers = AxiosHeaders.concat(refused.headers, newHeaders);
  const repeated: Repeatable = { ...refused, headers, repeats: (refused.repeats ?? 0) + 1 };
  return client.request(repeated);
}
