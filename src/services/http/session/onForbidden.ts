import axios, { AxiosHeaders } from 'axios';
import { type ChallengeResult, CorePxChallengeResult } from '../../botDefence/challengeResult';
import type { HttpErrorRecord } from '../answers';

/**
 * A 403 may be bot defence asking for proof. Once the customer has given it, the request goes out again, past this
 * client's own steps; otherwise the request is fulfilled with its error record, which the caller's frame refuses.
 */
export function createOnForbidden(runChallenge: (failure: HttpErrorRecord) => Promise<ChallengeResult>) {
  return async (failure: HttpErrorRecord): Promise<unknown> => {
    if (!failure.config) return failure;
    const result = await runChallenge(failure);
    if (result.type !== CorePxChallengeResult.Successful) return failure;
    const headers = AxiosHeaders.concat(failure.config.headers, result.newHeaders);
    return axios.request({ ...failure.config, headers });
  };
}
