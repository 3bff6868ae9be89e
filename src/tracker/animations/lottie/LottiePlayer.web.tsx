/*
 * Plays a document once in the browser, with a player that is made anew whenever document, speed
 * or reduced motion changes; the former one is destroyed first.
 */
import lottie from 'lottie-web/build/player/lottie_light';
import { useEffect, useRef } from 'react';
import { useReducedMotion } from 'react-native-reanimated';
import type { LottiePlayerProps } from './LottiePlayer';

export function LottiePlayer({ document, speed }: LottiePlayerProps) {
  const container = useRef<HTMLDivElement>(null);
  const isStill = useReducedMotion();
  useEffect(() => {
    if (!container.current) return undefined;
    const player = lottie.loadAnimation({
      container: container.current,
      // The player writes into what it plays.
      animationData: JSON.parse(JSON.stringify(document)) as object,
      renderer: 'svg',
      loop: false,
      autoplay: !isStill,
    });
    player.setSpeed(speed);
    // With reduced motion the last frame stands at once; `op` is already past it, so 60 frames
    // stop at 59.
    if (isStill) player.goToAndStop(document.op - 1, true);
    return () => player.destroy();
  }, [document, speed, isStill]);
  return <div ref={container} style={{ position: 'absolute', inset: 0 }} />;
}
