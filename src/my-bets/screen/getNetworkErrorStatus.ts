import { isAxiosError } from 'axios';

/** The status that a service refused a request with; nothing when it didn't answer. */
export const getNetworkErrorStatus = (error: unknown): number | undefined =>
  isAxiosError(error) ? error.response?.status : undefined;
