import { createWorld } from './world/world.ts';
import type { World } from './world/worldTypes.ts';

const tickInMs = 1000;

export interface WorldRunnerSettings {
  seed: number;
  /** World time at the start, in milliseconds since 1970; without it, the present. */
  startAt?: number;
  /** How many times the usual number of games there are. */
  size?: number;
  /** False holds the world still until it is moved on by hand. */
  isClockRunning?: boolean;
}

/** Keeps the one world that all services show: lets it follow real time, and makes it anew on request. */
export class WorldRunner {
  world: World;
  private readonly listeners = new Set<(marketIds: string[]) => void>();
  private readonly ticker?: NodeJS.Timeout;
  private stirrer?: NodeJS.Timeout;

  constructor(private readonly settings: WorldRunnerSettings) {
    let lastTick = performance.now();
    this.world = this.create(settings.seed);
    if (settings.isClockRunning === false) return;
    this.ticker = setInterval(() => {
      // Whole seconds, so that the clock neither drifts nor shows odd milliseconds.
      const ticks = Math.floor((performance.now() - lastTick) / tickInMs);
      lastTick += ticks * tickInMs;
      this.world.advance(ticks * tickInMs);
    }, tickInMs);
  }

  reset(seed: number) {
    this.world = this.create(seed);
  }

  /** Has the prices of each live game move so often, one game after the other; 0 ends it. */
  stirPrices(movesPerSecond: number, turn = 0) {
    clearTimeout(this.stirrer);
    if (movesPerSecond === 0) return;
    const live = [...this.world.events.values()].filter(({ phase }) => phase === 'live');
    const game = live[turn % live.length];
    if (game) this.world.stirPrices(game.eventId);
    const pauseInMs = 1000 / movesPerSecond / Math.max(live.length, 1);
    this.stirrer = setTimeout(() => this.stirPrices(movesPerSecond, turn + 1), pauseInMs);
  }

  /** Unlike the world's own, it outlives a reset. */
  onMarketsChanged(listener: (marketIds: string[]) => void) {
    this.listeners.add(listener);
  }

  close() {
    clearInterval(this.ticker);
    clearTimeout(this.stirrer);
  }

  private create(seed: number): World {
    const world = createWorld({ seed, size: this.settings.size, startAt: this.settings.startAt ?? Date.now() });
    world.onMarketsChanged((marketIds) => this.listeners.forEach((listener) => listener(marketIds)));
    return world;
  }
}
