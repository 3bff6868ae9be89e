import { type Ref, useImperativeHandle, useRef } from 'react';
import type { AnimationHandle } from '../sequence/linearSequence';

/**
 * Leads the several elements of one action as one. Its end is reported once, when all that were led in have ended; one
 * that is mounted later doesn't count.
 */
export function useCombinedHandle(ref: Ref<AnimationHandle> | undefined, onEnd: (() => void) | undefined) {
  const parts = useRef(new Map<string, AnimationHandle>());
  const running = useRef(new Set<string>());
  const lead = (order: (part: AnimationHandle) => void) => parts.current.forEach(order);
  useImperativeHandle(ref, () => ({
    animate() {
      running.current = new Set(parts.current.keys());
      lead((part) => part.animate());
    },
    terminate() {
      running.current.clear();
      lead((part) => part.terminate());
    },
    toggleDisplay: (isVisible) => lead((part) => part.toggleDisplay(isVisible)),
  }));
  return (name: string) => ({
    ref(handle: AnimationHandle | null) {
      if (handle) parts.current.set(name, handle);
      else parts.current.delete(name);
    },
    onEnd() {
      if (running.current.delete(name) && running.current.size === 0) onEnd?.();
    },
  });
}
