import { type AdaptivePollingConfig, getNextInterval, hasChanged, readChecksum } from './adaptivePolling';

/** ANSI codes of a terminal's colours. */
const Style = {
  reset: 0,
  bright: 1,
  dim: 2,
  green: 32,
  yellow: 33,
  blue: 34,
  magenta: 35,
  cyan: 36,
  gray: 90,
} as const;
type StyleName = keyof typeof Style;
const paint = (...styles: StyleName[]) => styles.map((style) => `\u001B[${Style[style]}m`).join('');

/** Follows an adaptive polling from outside and tells each step on the console. */
export class AdaptivePollingLog {
  private intervalInMs: number;
  private previous?: { data: unknown };
  private pollCount = 0;

  constructor(
    private readonly name: string,
    private readonly config: AdaptivePollingConfig,
  ) {
    this.intervalInMs = config.minInterval;
    const withUnits = Object.entries(config).map(([key, value]) => [key, `${value}ms`]);
    this.group('🚀 Initialized', 'cyan', ['Config:', Object.fromEntries(withUnits)]);
  }

  polling() {
    this.pollCount += 1;
    this.say(`📡 Poll #${this.pollCount} | Interval: ${this.intervalInMs}ms | Making API call`, 'blue', 'bright');
  }

  received(data: unknown) {
    const { previous } = this;
    this.previous = { data };
    if (!previous) return this.group('🎯 First response received', 'magenta', ['Data:', data]);

    const [before, after] = [readChecksum(previous.data), readChecksum(data)];
    const hasChecksums = before !== undefined && after !== undefined;
    const isNews = hasChanged(previous.data, data);
    if (hasChecksums) this.say(`🔍 Checksum comparison: "${before}" → "${after}" | Changed: ${isNews}`, 'cyan');
    this.changeInterval(getNextInterval(this.intervalInMs, isNews, this.config), isNews ? 'changed' : 'unchanged');
    if (!isNews) {
      const method = hasChecksums ? 'checksum' : 'deep equality';
      return this.say(`⏫ Data unchanged - Incrementing interval to ${this.intervalInMs}ms (via ${method})`, 'dim');
    }
    this.group(
      '✅ Data changed - Reset to min interval',
      'green',
      [`Comparison method: 🔍 ${hasChecksums ? 'Checksum comparison (O(1))' : 'Deep equality comparison (O(n))'}`],
      ['Previous data:', previous.data],
      ['New data:', data],
      ['New interval:', `${this.intervalInMs}ms (min)`],
    );
  }

  resumed() {
    if (this.pollCount > 0) this.say('\u25B6\uFE0F Polling resumed (run=true)', 'green');
    this.changeInterval(this.config.minInterval, 'resumed');
  }

  paused() {
    if (this.pollCount > 0) this.say('\u23F8\uFE0F Polling paused (run=false)', 'gray');
  }

  stopped() {
    this.say('🧹 Cleanup - Polling stopped', 'gray');
  }

  private changeInterval(intervalInMs: number, reason: string) {
    if (intervalInMs === this.intervalInMs) return;
    this.say(`🔄 Interval change: ${this.intervalInMs}ms → ${intervalInMs}ms (${reason})`, 'yellow');
    this.intervalInMs = intervalInMs;
  }

  private line(text: string, ...styles: StyleName[]) {
    return `${paint(...styles)}[AdaptivePolling ${this.name}] ${text}${paint('reset')}`;
  }

  private say(text: string, ...styles: StyleName[]) {
    console.log(this.line(text, ...styles), new Date().toISOString());
  }

  private group(title: string, colour: StyleName, ...details: unknown[][]) {
    console.group(this.line(title, colour, 'bright'));
    for (const detail of details) console.log(...detail);
    console.log('Time:', new Date().toISOString());
    console.groupEnd();
  }
}
