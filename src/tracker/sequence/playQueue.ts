import { areBothEmptyState, getUiStateFromGameState } from '../model/gameState';
import { isEnumValue } from '../model/isEnumValue';
import { BasketShape } from '../model/playKinds';
import type { DatavizGameState, DatavizPlay, DatavizResponse, PlayAction } from '../model/response';

/** A play that waits to be shown, is on, or was the last one. */
export interface QueuedPlay extends Pick<DatavizResponse, 'playerStats' | 'teamPositions' | 'timestamp'> {
  play: DatavizPlay & { key: string; actions: readonly PlayAction[] };
  /** The same as long as the actions look the same. */
  animateActionsHash: string;
}

/** Whoever falls further behind the game skips to the last plays. */
const MOST_WAITING = 3;

/** Shapes are drawn where they happened. */
export const isValidPlayAction = ({ type, coordX, coordY }: PlayAction) =>
  !isEnumValue(BasketShape, type) || (Number.isFinite(coordX) && Number.isFinite(coordY));

export function validateSequenceItem(item: QueuedPlay, supportedAnimations: readonly string[]): QueuedPlay {
  const isShown = (action: PlayAction) => supportedAnimations.includes(action.type) && isValidPlayAction(action);
  return { ...item, play: { ...item.play, actions: item.play.actions.filter(isShown) } };
}

const startingAt = (plays: readonly QueuedPlay[], key: string) =>
  plays.slice(
    Math.max(
      plays.findIndex(({ play }) => play.key === key),
      0,
    ),
  );

/** The play that is on keeps its actions while they look the same: their animations run on. */
const renew = (known: QueuedPlay | undefined, item: QueuedPlay): QueuedPlay =>
  known?.animateActionsHash === item.animateActionsHash
    ? { ...item, play: { ...item.play, actions: known.play.actions } }
    : item;

/** Each play once, in the order in which they were first heard of. Before the first one only the newest counts. */
export function mergePlaySequence(
  queue: readonly QueuedPlay[],
  incoming: readonly QueuedPlay[],
  currentPlayKey: string | undefined,
): QueuedPlay[] {
  if (currentPlayKey === undefined) return incoming.slice(-1);
  const plays = new Map(startingAt(queue, currentPlayKey).map((item) => [item.play.key, item]));
  for (const item of startingAt(incoming, currentPlayKey)) {
    const { key } = item.play;
    const known = plays.get(key);
    // What was told of it while it was the newest holds on.
    const told = { ...known, ...item };
    plays.set(key, key === currentPlayKey ? renew(known, told) : told);
  }
  const merged = [...plays.values()];
  const [current, ...waiting] = merged;
  return current?.play.key === currentPlayKey
    ? [current, ...waiting.slice(-MOST_WAITING)]
    : merged.slice(-MOST_WAITING);
}

export interface PlayQueueState {
  queue: readonly QueuedPlay[];
  currentPlayKey?: string;
  /** The current play is over, and none has followed yet. */
  isSequenceFinished: boolean;
  /** The last play that was played: one that is first heard of in a break only stands there. */
  startedPlayKey?: string;
  gameState?: DatavizGameState;
}

export const emptyQueue: PlayQueueState = { queue: [], isSequenceFinished: true };

/** Where nothing follows, the state's flag says so; before the first play nothing changes. */
export function moveForward(state: PlayQueueState): PlayQueueState {
  const next = state.queue[state.queue.findIndex(({ play }) => play.key === state.currentPlayKey) + 1];
  if (!next) return state.isSequenceFinished ? state : { ...state, isSequenceFinished: true };
  const { key } = next.play;
  return { ...state, currentPlayKey: key, startedPlayKey: key, isSequenceFinished: false };
}

/** What has happened in the game since the last answer. It never interrupts the play that is on. */
export function receivePlays(
  state: PlayQueueState,
  plays: readonly QueuedPlay[],
  gameState: DatavizGameState | undefined,
): PlayQueueState {
  const queue = mergePlaySequence(state.queue, plays, state.currentPlayKey);
  const received = { ...state, queue, gameState };
  if (!state.isSequenceFinished || queue.length === 0) return received;
  // During a break nothing is played: its last play stands there as over.
  const before = state.currentPlayKey === undefined ? gameState : state.gameState;
  if (areBothEmptyState(before?.type, gameState?.type)) {
    return { ...received, currentPlayKey: queue.at(-1)?.play.key };
  }
  return moveForward(received);
}

export const currentPlayOf = ({ queue, currentPlayKey }: PlayQueueState) =>
  queue.find(({ play }) => play.key === currentPlayKey);

/** The break that the game has, once its last play is over. */
export const shownBreakOf = ({ gameState, isSequenceFinished }: PlayQueueState) =>
  isSequenceFinished && getUiStateFromGameState(gameState?.type).isEmptyState ? gameState : undefined;
