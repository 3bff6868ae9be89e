import { useEffect, useState } from 'react';
import { createLinearSequence, type RegisteredAnimation } from './linearSequence';
import type { QueuedPlay } from './playQueue';

/**
 * Runs the animations of the play that is on. Each element registers its handle at its action's position and reports its
 * end there. Hand over only the actions whose elements will be mounted.
 */
export function useLinearAnimationSequence(item: QueuedPlay | undefined, moveSequenceForward: () => boolean) {
  const [sequence] = useState(createLinearSequence);
  const playId = item ? `${item.play.key} ${item.animateActionsHash}` : '';
  const length = item?.play.actions.length ?? 0;
  useEffect(() => {
    sequence.show(playId ? { id: playId, length } : undefined, moveSequenceForward);
  }, [sequence, playId, length, moveSequenceForward]);
  useEffect(() => sequence.stop, [sequence]);
  return {
    setCurrentPlayRef: (position: number, entry: RegisteredAnimation) =>
      sequence.setCurrentPlayRef(playId, position, entry),
    onAnimationEnd: (position: number) => sequence.onAnimationEnd(playId, position),
  };
}
