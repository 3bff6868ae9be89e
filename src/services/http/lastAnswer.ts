let answeredAt = -Infinity;
let isDue = false;

/** For each request, to whichever service. */
export function noteRequest<Request>(request: Request): Request {
  isDue = true;
  return request;
}

/** For each answer, from whichever service. */
export function noteAnswer<Response>(response: Response): Response {
  answeredAt = performance.now();
  isDue = false;
  return response;
}

/** Whether a service has answered since: then the network is there, however slow others are. */
export const hasAnsweredSince = (instant: number) => answeredAt > instant;

/** Whether something was asked after the last answer. */
export const isAnswerDue = () => isDue;
