import { useEffect, useState } from 'react';
import type { PlayAction } from '../model/response';
import { type AnimationHandle, createLinearSequence } from './linearSequence';
import type { QueuedPlay } from './playQueue';

/** An action of the play that is on, and how its element takes part in the sequence. */
export interface PlayStep {
  /** Another play, or other actions of the same one, have elements of their own. */
  key: string;
  action: PlayAction;
  /** The play that it belongs to. */
  item: QueuedPlay;
  led: { ref(handle: AnimationHandle | null): void; onEnd(): void };
}

/**
 * Runs the animations of the play that is on. Each action needs one element that registers its handle and reports its
 * end: hand over only plays whose actions will all be drawn.
 */
export function useLinearAnimationSequence(item: QueuedPlay | undefined, moveSequenceForward: () => boolean) {
  const [sequence] = useState(createLinearSequence);
  const [begunKey, setBegunKey] = useState<string>();
  const playId = item ? `${item.play.key} ${item.animateActionsHash}` : '';
  const length = item?.play.actions.length ?? 0;
  useEffect(() => {
    sequence.show(playId ? { id: playId, length } : undefined, moveSequenceForward);
  }, [sequence, playId, length, moveSequenceForward]);
  useEffect(() => sequence.stop, [sequence]);

  const toStep = (action: PlayAction, position: number, item: QueuedPlay): PlayStep => {
    const key = `${playId} ${action.key}`;
    return {
      key,
      action,
      item,
      led: {
        ref(handle) {
          if (!handle) return;
          const animate = () => {
            setBegunKey(key);
            handle.animate();
          };
          sequence.setCurrentPlayRef(playId, position, { ref: { ...handle, animate }, name: action.type });
        },
        onEnd: () => sequence.onAnimationEnd(playId, position),
      },
    };
  };
  const steps = item ? item.play.actions.map((action, position) => toStep(action, position, item)) : [];
  /** The position of the step that began last; -1 before the first. */
  return { steps, lastBegun: steps.findIndex(({ key }) => key === begunKey) };
}
