import { areBothEmptyState, getUiStateFromGameState } from '../model/gameState';
import { isEnumValue } from '../model/isEnumValue';
import { BasketShape } from '../model/playKinds';
import type { PlayAction } from '../model/response';

/** A play that waits to be shown, is on, or was the last one. */
export interface QueuedPlay {
  play: { key: string; actions: readonly PlayAction[] };
  /** The same as long as the actions look the same. */
  animateActionsHash: string;
}

/** Whoever falls further behind the game skips to the last plays. */
const MOST_WAITING = 3;

/** Shapes are drawn where they happened. */
export const isValidPlayAction = ({ type, coordX, coordY }: PlayAction) =>
  !isEnumValue(BasketShape, type) || (Number.isFinite(coordX) && Number.isFinite(coordY));

export function validateSequenceItem<Play extends QueuedPlay>(
  item: Play,
  supportedAnimations: readonly string[],
): Play {
  const isShown = (action: PlayAction) => supportedAnimations.includes(action.type) && isValidPlayAction(action);
  return { ...item, play: { ...item.play, actions: item.play.actions.filter(isShown) } };
}

const startingAt = <Play extends QueuedPlay>(plays: readonly Play[], key: string) =>
  plays.slice(
    Math.max(
      plays.findIndex(({ play }) => play.key === key),
      0,
    ),
  );

/** The play that is on keeps its actions while they look the same: their animations run on. */
const renew = <Play extends QueuedPlay>(known: Play | undefined, item: Play): Play =>
  known?.animateActionsHash === item.animateActionsHash
    ? { ...item, play: { ...item.play, actions: known.play.actions } }
    : item;

/** Each play once, in the order in which they were first heard of. Before the first one only the newest counts. */
export function mergePlaySequence<Play extends QueuedPlay>(
  queue: readonly Play[],
  incoming: readonly Play[],
  currentPlayKey: string | undefined,
): Play[] {
  if (currentPlayKey === undefined) return incoming.slice(-1);
  const plays = new Map(startingAt(queue, currentPlayKey).map((item) => [item.play.key, item]));
  for (const item of startingAt(incoming, currentPlayKey)) {
    const { key } = item.play;
    plays.set(key, key === currentPlayKey ? renew(plays.get(key), item) : item);
  }
  const merged = [...plays.values()];
  const [current, ...waiting] = merged;
  return current?.play.key === currentPlayKey
    ? [current, ...waiting.slice(-MOST_WAITING)]
    : merged.slice(-MOST_WAITING);
}

export interface PlayQueueState<Play extends QueuedPlay> {
  queue: readonly Play[];
  currentPlayKey?: string;
  /** The current play is over, and none has followed yet. */
  isSequenceFinished: boolean;
  gameStateType?: string;
}

export const emptyQueue = { queue: [], isSequenceFinished: true };

/** Nothing follows: the state's flag says so. */
export function moveForward<Play extends QueuedPlay>(state: PlayQueueState<Play>): PlayQueueState<Play> {
  const next = state.queue[state.queue.findIndex(({ play }) => play.key === state.currentPlayKey) + 1];
  return next
    ? { ...state, currentPlayKey: next.play.key, isSequenceFinished: false }
    : { ...state, isSequenceFinished: true };
}

/** What has happened in the game since the last answer. It never interrupts the play that is on. */
export function receivePlays<Play extends QueuedPlay>(
  state: PlayQueueState<Play>,
  plays: readonly Play[],
  gameStateType: string | undefined,
): PlayQueueState<Play> {
  const queue = mergePlaySequence(state.queue, plays, state.currentPlayKey);
  const received = { ...state, queue, gameStateType };
  if (!state.isSequenceFinished || queue.length === 0) return received;
  // During a break nothing is played: its last play stands there as over.
  const wasBreak = state.currentPlayKey === undefined ? gameStateType : state.gameStateType;
  if (areBothEmptyState(wasBreak, gameStateType)) return { ...received, currentPlayKey: queue.at(-1)?.play.key };
  return moveForward(received);
}

export const currentPlayOf = <Play extends QueuedPlay>({ queue, currentPlayKey }: PlayQueueState<Play>) =>
  queue.find(({ play }) => play.key === currentPlayKey);

/** A break's own words wait until the last play is over. */
export const isShowingEmptyState = ({ gameStateType, isSequenceFinished }: PlayQueueState<QueuedPlay>) =>
  isSequenceFinished && getUiStateFromGameState(gameStateType).isEmptyState;
