import type { AdaptivePollingConfig, ComparisonMethod } from './adaptivePolling';

/** What a developer can follow on the console. */
export interface AdaptivePollingLog {
  started(config: AdaptivePollingConfig): void;
  polling(pollNumber: number, intervalInMs: number): void;
  firstAnswer(data: unknown): void;
  changed(method: ComparisonMethod, previous: unknown, next: unknown, intervalInMs: number): void;
  unchanged(method: ComparisonMethod, intervalInMs: number): void;
  comparedChecksums(previous: string, next: string): void;
  intervalChanged(fromInMs: number, toInMs: number, reason: string): void;
  stopped(): void;
  paused(): void;
  resumed(): void;
}

/** ANSI codes of a terminal's colours. */
const ESCAPE = '\u001B';
const paint = (...codes: number[]) => codes.map((code) => `${ESCAPE}[${code}m`).join('');
const RESET = 0;
const BRIGHT = 1;
const DIM = 2;
const GREEN = 32;
const YELLOW = 33;
const BLUE = 34;
const MAGENTA = 35;
const CYAN = 36;
const GRAY = 90;

const methodTexts: Record<ComparisonMethod, string> = {
  checksum: '🔍 Checksum comparison (O(1))',
  'deep equality': '🔍 Deep equality comparison (O(n))',
};

export function createAdaptivePollingLog(name: string): AdaptivePollingLog {
  const now = () => new Date().toISOString();
  const line = (text: string, ...codes: number[]) =>
    `${paint(...codes)}[AdaptivePolling ${name}] ${text}${paint(RESET)}`;
  const say = (text: string, ...codes: number[]) => console.log(line(text, ...codes), now());

  function group(title: string, colour: number, details: readonly (readonly [string, unknown?])[]) {
    console.group(line(title, colour, BRIGHT));
    for (const detail of details) console.log(...detail);
    console.log('Time:', now());
    console.groupEnd();
  }

  return {
    started: ({ minInterval, maxInterval, incrementStep }) =>
      group('🚀 Initialized', CYAN, [
        [
          'Config:',
          {
            minInterval: `${minInterval}ms`,
            maxInterval: `${maxInterval}ms`,
            incrementStep: `${incrementStep}ms`,
          },
        ],
      ]),
    polling: (pollNumber, intervalInMs) =>
      say(`📡 Poll #${pollNumber} | Interval: ${intervalInMs}ms | Making API call`, BLUE, BRIGHT),
    firstAnswer: (data) => group('🎯 First response received', MAGENTA, [['Data:', data]]),
    changed: (method, previous, next, intervalInMs) =>
      group('✅ Data changed - Reset to min interval', GREEN, [
        [`Comparison method: ${methodTexts[method]}`],
        ['Previous data:', previous],
        ['New data:', next],
        ['New interval:', `${intervalInMs}ms (min)`],
      ]),
    unchanged: (method, intervalInMs) =>
      say(`⏫ Data unchanged - Incrementing interval to ${intervalInMs}ms (via ${method})`, DIM),
    comparedChecksums: (previous, next) =>
      say(`🔍 Checksum comparison: "${previous}" → "${next}" | Changed: ${previous !== next}`, CYAN),
    intervalChanged: (fromInMs, toInMs, reason) =>
      say(`🔄 Interval change: ${fromInMs}ms → ${toInMs}ms (${reason})`, YELLOW),
    stopped: () => say('🧹 Cleanup - Polling stopped', GRAY),
    paused: () => say('\u23F8\uFE0F Polling paused (run=false)', GRAY),
    resumed: () => say('\u25B6\uFE0F Polling resumed (run=true)', GREEN),
  };
}
