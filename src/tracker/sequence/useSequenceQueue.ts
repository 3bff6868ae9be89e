import { useEffect, useState } from 'react';
import { useOutsideState } from '#/config/rendering/useOutsideState';
import type { DatavizResponse } from '../model/response';
import { emptyQueue, moveForward, type QueuedPlay, receivePlays, validateSequenceItem } from './playQueue';

function createPlayQueue() {
  let state = emptyQueue;
  const listeners = new Set<() => void>();
  function change(next: typeof state) {
    state = next;
    listeners.forEach((listener) => listener());
  }
  return {
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    receive: (...news: [readonly QueuedPlay[], DatavizResponse['gameState']]) => change(receivePlays(state, ...news)),
    /** Whether there was a next play. */
    moveSequenceForward() {
      change(moveForward(state));
      return !state.isSequenceFinished;
    },
  };
}

/** The last plays that an answer tells of, newest last. */
export type ListPlays = (answer: DatavizResponse) => readonly QueuedPlay[];

/** The queue that decides which play is to be shown: one after the other, in the order of the game. */
export function useSequenceQueue(
  answer: DatavizResponse | undefined,
  listPlays: ListPlays,
  supportedAnimations: readonly string[],
) {
  const [queue] = useState(createPlayQueue);
  const state = useOutsideState(queue.subscribe, queue.getState);
  useEffect(() => {
    if (!answer) return;
    const { teamPositions, playerStats, gameState } = answer;
    const plays = listPlays(answer).map((item, index, { length }) => ({
      ...validateSequenceItem(item, supportedAnimations),
      teamPositions,
      // They are about the newest one.
      ...(index === length - 1 && { playerStats }),
    }));
    queue.receive(plays, gameState);
  }, [queue, answer, listPlays, supportedAnimations]);
  return { state, moveSequenceForward: queue.moveSequenceForward };
}
