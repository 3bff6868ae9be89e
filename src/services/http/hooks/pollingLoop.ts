import { paceAfterFailures } from '../waitAfterFailures';
import { NetworkStatus } from './networkStatus';

interface PollingSettings {
  /** Between an answer and the next request; 0 never polls. */
  delayInMs: number;
  isEnabled: boolean;
}

/**
 * Asks again and again, with a fixed pause after each answer: it never runs ahead of a slow service. What failed
 * doesn't wait so long, where the pause is a long one. A change of the pause re-times the next request and makes none.
 */
export class PollingLoop {
  private settings: PollingSettings = { delayInMs: 0, isEnabled: false };
  private lastDelayInMs?: number;
  private timer?: ReturnType<typeof setTimeout>;
  /** Counts the requests, so that a tick knows whether a newer one has taken over. */
  private latestTick = 0;
  private isAsking = false;
  private failuresInARow = 0;

  constructor(
    /** Resolves once the outcome has been applied. */
    private readonly ask: () => Promise<NetworkStatus>,
    private readonly onTick: () => void,
  ) {}

  apply(settings: PollingSettings) {
    clearTimeout(this.timer);
    const { delayInMs, isEnabled } = settings;
    const hasNewDelay = this.lastDelayInMs !== undefined && this.lastDelayInMs !== delayInMs;
    this.settings = settings;
    this.lastDelayInMs = delayInMs;
    if (!isEnabled || delayInMs === 0) return;
    if (!hasNewDelay) void this.tick();
    // The tick of a request under way goes on with the new pause.
    else if (!this.isAsking) this.goOn();
  }

  /** The request under way finishes; nothing follows it. */
  stop() {
    clearTimeout(this.timer);
    this.settings = { ...this.settings, isEnabled: false };
  }

  private async tick() {
    this.latestTick += 1;
    const ownTick = this.latestTick;
    this.isAsking = true;
    const status = await this.ask();
    if (ownTick !== this.latestTick) return;
    this.isAsking = false;
    this.failuresInARow = status === NetworkStatus.Errored ? this.failuresInARow + 1 : 0;
    if (this.settings.isEnabled && this.settings.delayInMs !== 0) this.goOn();
  }

  private goOn() {
    this.onTick();
    clearTimeout(this.timer);
    const waitInMs = paceAfterFailures(this.failuresInARow, this.settings.delayInMs);
    this.timer = setTimeout(() => void this.tick(), waitInMs);
  }
}
