import { dequal } from 'dequal';

/** In milliseconds. */
export interface AdaptivePollingConfig {
  minInterval: number;
  maxInterval: number;
  incrementStep: number;
}

export function checkAdaptivePollingConfig({ minInterval, maxInterval, incrementStep }: AdaptivePollingConfig) {
  const refuse = (reason: string) => {
    throw new Error(`useAdaptivePollingAPI: ${reason}`);
  };
  if (!(minInterval > 0)) refuse(`minInterval must be positive, got ${minInterval}`);
  if (maxInterval < minInterval) refuse(`maxInterval (${maxInterval}) must be >= minInterval (${minInterval})`);
  if (!(incrementStep > 0)) refuse(`incrementStep must be positive, got ${incrementStep}`);
}

/** Live data brings its etag along. */
export function readChecksum(data: unknown): string | undefined {
  const { checksum, etag } = (data ?? {}) as { checksum?: unknown; etag?: unknown };
  return [checksum, etag].find((value) => typeof value === 'string');
}

export function hasChanged(previous: unknown, next: unknown): boolean {
  const [before, after] = [readChecksum(previous), readChecksum(next)];
  return before === undefined || after === undefined ? !dequal(previous, next) : before !== after;
}

/** A change brings the shortest interval back. */
export const getNextInterval = (
  intervalInMs: number,
  isNews: boolean,
  { minInterval, maxInterval, incrementStep }: AdaptivePollingConfig,
) => (isNews ? minInterval : Math.min(intervalInMs + incrementStep, maxInterval));

/**
 * Asks often while the answers change and ever less often while they don't. A failure says nothing of the data: the
 * interval stays as it is.
 */
export class AdaptivePolling<Data> {
  private intervalInMs: number;
  private previous?: { data: Data };
  private timer?: ReturnType<typeof setTimeout>;
  /** Counts pauses and resumptions: an answer that comes after one arms nothing. */
  private run = 0;

  constructor(
    private readonly config: AdaptivePollingConfig,
    /** The data of the answer, or nothing for a failure. */
    private readonly ask: () => Promise<{ data: Data } | undefined>,
    /** Gets the first answer and each that brings something new. */
    private readonly onData: (data: Data) => void,
  ) {
    this.intervalInMs = config.minInterval;
  }

  resume() {
    this.run += 1;
    this.intervalInMs = this.config.minInterval;
    void this.poll(this.run);
  }

  pause() {
    clearTimeout(this.timer);
    this.run += 1;
  }

  private async poll(run: number) {
    const answer = await this.ask();
    if (answer) this.receive(answer.data);
    if (run === this.run) this.timer = setTimeout(() => void this.poll(run), this.intervalInMs);
  }

  private receive(data: Data) {
    const { previous } = this;
    this.previous = { data };
    const isNews = !previous || hasChanged(previous.data, data);
    if (isNews) this.onData(data);
    this.intervalInMs = getNextInterval(this.intervalInMs, isNews, this.config);
  }
}
