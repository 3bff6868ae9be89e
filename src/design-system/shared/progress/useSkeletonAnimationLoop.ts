import { useEffect, useState } from 'react';
import { useHostScreenIsActive } from '#/services/http/hooks/useHostScreenIsActive';

const FLIP_EVERY_MS = 1500;

/** Turns over again and again while its screen is on show. */
export function useSkeletonAnimationLoop(): boolean {
  const [isVisible, setIsVisible] = useState(true);
  const isRunning = useHostScreenIsActive();

  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setInterval(() => setIsVisible((wasVisible) => !wasVisible), FLIP_EVERY_MS);
    return () => clearInterval(timer);
  }, [isRunning]);
  return isVisible;
}
