import { CommonGameState } from './playKinds';

const emptyStates: readonly string[] = [
  CommonGameState.PreGame,
  CommonGameState.Timeout,
  CommonGameState.Break,
  CommonGameState.Finished,
];

/** What the tracker shows while the game stands like this. */
export function getUiStateFromGameState(gameStateType: string | undefined) {
  const isEmptyState = gameStateType !== undefined && emptyStates.includes(gameStateType);
  return {
    /** The state's own words, not a play. */
    isEmptyState,
    /** The field's lines belong to a down that is on. */
    isWithMarkersState: !isEmptyState || gameStateType === CommonGameState.Timeout,
  };
}

export const areBothEmptyState = (previousGameState: string | undefined, currentGameState: string | undefined) =>
  [previousGameState, currentGameState].every((state) => getUiStateFromGameState(state).isEmptyState);
