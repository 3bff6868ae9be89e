import { isServiceResponse } from '#/services/http/answers';

/** The status that a service refused a request with; nothing when it didn't answer. */
export const getNetworkErrorStatus = (error: unknown): number | undefined =>
  isServiceResponse(error) ? error.status : undefined;
