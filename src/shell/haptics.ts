import { nativeModule } from './nativeModule';

export type HapticPattern = 'impactLight' | 'notificationSuccess';

interface HapticsModule {
  play(pattern: HapticPattern): void;
}

export function hapticFeedback(pattern: HapticPattern) {
  nativeModule<HapticsModule>('Haptics')?.play(pattern);
}
