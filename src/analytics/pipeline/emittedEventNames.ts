const emittedEventNames: string[] = [];

/** The events that are logged once in a run, and have been. */
export const getAlreadyEmittedEventNames = () => emittedEventNames;
