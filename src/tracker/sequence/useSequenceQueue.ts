import { useEffect, useState, useSyncExternalStore } from 'react';
import {
  currentPlayOf,
  emptyQueue,
  isShowingEmptyState,
  moveForward,
  type PlayQueueState,
  type QueuedPlay,
  receivePlays,
  validateSequenceItem,
} from './playQueue';

function createPlayQueue<Play extends QueuedPlay>() {
  let state: PlayQueueState<Play> = emptyQueue;
  const listeners = new Set<() => void>();
  function change(next: PlayQueueState<Play>) {
    state = next;
    listeners.forEach((listener) => listener());
  }
  return {
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    receive: (plays: readonly Play[], gameStateType: string | undefined) =>
      change(receivePlays(state, plays, gameStateType)),
    /** Whether there was a next play. */
    moveSequenceForward() {
      change(moveForward(state));
      return !state.isSequenceFinished;
    },
  };
}

interface PlaySequence<Play extends QueuedPlay> {
  /** The last plays that the service tells of, newest last. The same list as long as there is no other. */
  newSequence: readonly Play[];
  gameStateType: string | undefined;
  supportedAnimations: readonly string[];
}

/** Which play is to be shown: one after the other, in the order of the game. */
export function useSequenceQueue<Play extends QueuedPlay>(sequence: PlaySequence<Play>) {
  const { newSequence, gameStateType, supportedAnimations } = sequence;
  const [queue] = useState(() => createPlayQueue<Play>());
  const state = useSyncExternalStore(queue.subscribe, queue.getState);
  useEffect(() => {
    const plays = newSequence.map((item) => validateSequenceItem(item, supportedAnimations));
    queue.receive(plays, gameStateType);
  }, [queue, newSequence, gameStateType, supportedAnimations]);
  return {
    sequenceItem: currentPlayOf(state),
    isSequenceFinished: state.isSequenceFinished,
    isShowingEmptyState: isShowingEmptyState(state),
    moveSequenceForward: queue.moveSequenceForward,
  };
}
