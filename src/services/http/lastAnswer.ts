/** Of several services one answers sooner, however slow the others are. */
const SILENCE_IN_MS = 4_000;

let answeredAt = -Infinity;
/** Since when something is asked and nothing answered. */
let askedAt: number | undefined;
const listeners = new Set<() => void>();

/** For each request, to whichever service. */
export function noteRequest<Request>(request: Request): Request {
  askedAt ??= performance.now();
  return request;
}

/** For each answer, from whichever service. */
export function noteAnswer<Response>(response: Response): Response {
  answeredAt = performance.now();
  const wasSilent = answeredAt - (askedAt ?? answeredAt) > SILENCE_IN_MS;
  askedAt = undefined;
  if (wasSilent) for (const listener of listeners) listener();
  return response;
}

/** Whether a service has answered since: then the network is there, however slow others are. */
export const hasAnsweredSince = (instant: number) => answeredAt > instant;

/** Whether something was asked after the last answer. */
export const isAnswerDue = () => askedAt !== undefined;

/** Hears of each answer that comes after none has come for a while. */
export function listenForReturn(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
