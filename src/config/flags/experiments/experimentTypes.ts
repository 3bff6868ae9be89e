/** One experiment as the experiment service assigns it to the customer. */
export interface RawExperiment {
  /** The variant. */
  value?: string;
  /** Any JSON. */
  payload?: unknown;
}

/** By experiment, in lower case. */
export type RawExperiments = Readonly<Partial<Record<string, RawExperiment>>>;
