import { dequal } from 'dequal';
import type { AdaptivePollingLog } from './adaptivePollingLog';

/** In milliseconds. */
export interface AdaptivePollingConfig {
  minInterval: number;
  maxInterval: number;
  incrementStep: number;
}

export type ComparisonMethod = 'checksum' | 'deep equality';

export function checkAdaptivePollingConfig({ minInterval, maxInterval, incrementStep }: AdaptivePollingConfig) {
  const refuse = (reason: string) => {
    throw new Error(`useAdaptivePollingAPI: ${reason}`);
  };
  if (!(minInterval > 0)) refuse(`minInterval must be positive, got ${minInterval}`);
  if (maxInterval < minInterval) refuse(`maxInterval (${maxInterval}) must be >= minInterval (${minInterval})`);
  if (!(incrementStep > 0)) refuse(`incrementStep must be positive, got ${incrementStep}`);
}

/** Live data brings its etag along. */
function readChecksum(data: unknown): string | undefined {
  const { checksum, etag } = (data ?? {}) as { checksum?: unknown; etag?: unknown };
  return [checksum, etag].find((value) => typeof value === 'string');
}

/**
 * Asks often while the answers change and ever less often while they don't. A failure says nothing of the data: the
 * interval stays as it is.
 */
export class AdaptivePolling<Data> {
  private intervalInMs: number;
  private previous?: { data: Data };
  private timer?: ReturnType<typeof setTimeout>;
  private pollCount = 0;
  /** Counts pauses and resumptions: an answer that comes after one arms nothing. */
  private run = 0;

  constructor(
    private readonly config: AdaptivePollingConfig,
    /** The data of the answer, or nothing for a failure. */
    private readonly ask: () => Promise<{ data: Data } | undefined>,
    /** Gets the first answer and each that brings something new. */
    private readonly onData: (data: Data) => void,
    private readonly log?: AdaptivePollingLog,
  ) {
    this.intervalInMs = config.minInterval;
    log?.started(config);
  }

  resume() {
    if (this.pollCount > 0) this.log?.resumed();
    this.run += 1;
    this.changeInterval(this.config.minInterval, 'resumed');
    void this.poll(this.run);
  }

  pause() {
    if (this.pollCount === 0) return;
    this.end();
    this.log?.paused();
  }

  stop() {
    this.end();
    this.log?.stopped();
  }

  private end() {
    clearTimeout(this.timer);
    this.run += 1;
  }

  private async poll(run: number) {
    this.pollCount += 1;
    this.log?.polling(this.pollCount, this.intervalInMs);
    const answer = await this.ask();
    if (answer) this.receive(answer.data);
    if (run === this.run) this.timer = setTimeout(() => void this.poll(run), this.intervalInMs);
  }

  private receive(data: Data) {
    const { previous } = this;
    this.previous = { data };
    if (!previous) {
      this.log?.firstAnswer(data);
      return this.onData(data);
    }

    const { hasChanged, method } = this.compare(previous.data, data);
    if (hasChanged) {
      this.onData(data);
      this.changeInterval(this.config.minInterval, 'data changed');
      this.log?.changed(method, previous.data, data, this.intervalInMs);
    } else {
      const { maxInterval, incrementStep } = this.config;
      this.changeInterval(Math.min(this.intervalInMs + incrementStep, maxInterval), 'data unchanged');
      this.log?.unchanged(method, this.intervalInMs);
    }
  }

  private compare(previous: Data, next: Data): { hasChanged: boolean; method: ComparisonMethod } {
    const checksums = [readChecksum(previous), readChecksum(next)] as const;
    if (checksums[0] === undefined || checksums[1] === undefined) {
      return { hasChanged: !dequal(previous, next), method: 'deep equality' };
    }
    this.log?.comparedChecksums(checksums[0], checksums[1]);
    return { hasChanged: checksums[0] !== checksums[1], method: 'checksum' };
  }

  private changeInterval(intervalInMs: number, reason: string) {
    if (intervalInMs !== this.intervalInMs) this.log?.intervalChanged(this.intervalInMs, intervalInMs, reason);
    this.intervalInMs = intervalInMs;
  }
}
