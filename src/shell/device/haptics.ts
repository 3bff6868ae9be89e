import { guardedModule } from '../bridge/guardedModule';

export type HapticPattern = 'impactLight' | 'notificationSuccess';

interface HapticsModule {
  play(pattern: HapticPattern): void;
}

/** Never fails: what an older shell can't play isn't worth an error in the middle of a placement. */
export function hapticFeedback(pattern: HapticPattern) {
  guardedModule<Partial<HapticsModule>>('Haptics')?.play?.(pattern);
}
