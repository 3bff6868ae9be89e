const emitted: string[] = [];

/** The one list of events that were logged once and need no second time. */
export function getAlreadyEmittedEventNames(): string[] {
  return emitted;
}
