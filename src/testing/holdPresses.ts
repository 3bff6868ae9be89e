import { onTestFinished, vi } from 'vitest';
import { DOUBLE_PRESS_IN_MS } from '#/design-system/layers/doublePress';

let now = performance.now();

/** Presses follow each other at once, however slow the machine is. Returns what lets the customer wait, in ms. */
export function holdPresses() {
  const wait = (delay: number) => void (now += delay);
  // The last test's presses are over.
  wait(DOUBLE_PRESS_IN_MS);
  const time = vi.spyOn(Event.prototype, 'timeStamp', 'get').mockImplementation(() => now);
  onTestFinished(() => time.mockRestore());
  return wait;
}
