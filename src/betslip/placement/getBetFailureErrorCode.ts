import { PlaceBetRespCode, PlaceBetResultCode, type RunnerFailureCode } from '#/services/documents/betting';
import { ApiErrorCodes } from '#/services/http/apiErrorCodes';

/** What came of a placement: the service's document, or the status of a request that it refused. */
export interface PlacementOutcome {
  statusCode?: number;
  respCode?: string;
  results?: readonly { resultCode?: string; runners?: readonly { failureCode?: string }[] }[];
}

type FailureCode = PlaceBetRespCode | PlaceBetResultCode | RunnerFailureCode;

/** The one reason that the customer is told. */
export function getBetFailureErrorCode({ statusCode, respCode, results = [] }: PlacementOutcome): FailureCode {
  if (statusCode === ApiErrorCodes.UNAUTHORIZED) return PlaceBetRespCode.UNAUTHORIZED;
  if (respCode === PlaceBetRespCode.NETWORK_FAILURE || respCode === PlaceBetRespCode.CLIENT_VALIDATION_FAILURE) {
    return respCode;
  }
  const { SUCCESS, OTHER_FAILURE_IN_REQUEST, BET_PLACEMENT_RUNNER_FAILURE, GENERAL_FAILURE } = PlaceBetResultCode;
  // The other bets of the request fell with this one.
  const cause = results.find(({ resultCode }) => resultCode !== SUCCESS && resultCode !== OTHER_FAILURE_IN_REQUEST);
  const isRunnerFailure = cause?.resultCode === BET_PLACEMENT_RUNNER_FAILURE;
  const code = isRunnerFailure ? cause?.runners?.[0]?.failureCode : cause?.resultCode;
  return (code as FailureCode | undefined) || GENERAL_FAILURE;
}
