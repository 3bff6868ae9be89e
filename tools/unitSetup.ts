import { vi } from 'vitest';
import '../src/config/copy/QVLocalisedString';

// Files of tests take turns in one process: none is to find the clock or the globals of the last one.
vi.useRealTimers();
vi.unstubAllGlobals();
vi.unstubAllEnvs();
vi.restoreAllMocks();
