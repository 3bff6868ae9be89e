let answeredAt = -Infinity;

/** For each answer, from whichever service. */
export function noteAnswer<Response>(response: Response): Response {
  answeredAt = performance.now();
  return response;
}

/** Whether a service has answered since: then the network is there, however slow others are. */
export const hasAnsweredSince = (instant: number) => answeredAt > instant;
