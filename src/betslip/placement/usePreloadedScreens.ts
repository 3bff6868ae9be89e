import { useEffect } from 'react';
import { runWhenIdle } from '#/navigation/frame/runWhenIdle';

/**
 * Once there is something to bet on, its betslip opens at once. The screen that tells how a placement ends must not need
 * the network for itself.
 */
export function usePreloadedScreens(hasSelections: boolean, screens: readonly { preload(): Promise<unknown> }[]) {
  useEffect(() => {
    if (!hasSelections) return;
    for (const screen of screens) {
      // Should it fail, the screen tries again when it opens.
      runWhenIdle(() => void screen.preload().catch(() => undefined));
    }
  }, [hasSelections, screens]);
}
