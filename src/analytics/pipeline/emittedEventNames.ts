const emittedEventNames: string[] = [];

/** For events to come that are logged once in a run: the one list of those that have been. */
export const getAlreadyEmittedEventNames = () => emittedEventNames;
