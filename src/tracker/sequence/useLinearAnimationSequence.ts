import { useEffect, useState } from 'react';
import type { PlayAction } from '../model/response';
import { type AnimationHandle, createLinearSequence } from './linearSequence';
import type { QueuedPlay } from './playQueue';

/** An action of the play that is on, and how its element takes part in the sequence. */
export interface PlayStep {
  /** Another play, or other actions of the same one, have elements of their own. */
  key: string;
  action: PlayAction;
  led: { ref(handle: AnimationHandle | null): void; onEnd(): void };
}

const noActions: readonly PlayAction[] = [];

/**
 * Runs the animations of the play that is on. Each action needs one element that registers its handle and reports its
 * end: hand over only plays whose actions will all be drawn.
 */
export function useLinearAnimationSequence(
  item: QueuedPlay | undefined,
  moveSequenceForward: () => boolean,
): PlayStep[] {
  const [sequence] = useState(createLinearSequence);
  const playId = item ? `${item.play.key} ${item.animateActionsHash}` : '';
  const actions = item?.play.actions ?? noActions;
  const { length } = actions;
  useEffect(() => {
    sequence.show(playId ? { id: playId, length } : undefined, moveSequenceForward);
  }, [sequence, playId, length, moveSequenceForward]);
  useEffect(() => sequence.stop, [sequence]);
  return actions.map((action, position) => ({
    key: `${playId} ${action.key}`,
    action,
    led: {
      ref(handle) {
        if (handle) sequence.setCurrentPlayRef(playId, position, { ref: handle, name: action.type });
      },
      onEnd: () => sequence.onAnimationEnd(playId, position),
    },
  }));
}
