import { setTimeout as wait } from 'node:timers/promises';
import { DOUBLE_PRESS_IN_MS } from '../src/design-system/layers/doublePress.ts';

/** Before a press near the last one. A walk is quicker than any finger: the app would take both for one double press. */
export const takeTime = () => wait(DOUBLE_PRESS_IN_MS);
