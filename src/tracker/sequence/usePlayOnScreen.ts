import { useConfigContext } from '../data/ConfigProvider';
import { type TeamDetails, useGameDataContext } from '../data/GameDataProvider';
import type { DatavizGameState, DatavizPlay, DatavizResponse, PlayAction, TeamReference } from '../model/response';
import { TeamSide } from '../model/vocabulary';
import { currentPlayOf, emptyQueue, shownBreakOf } from './playQueue';
import { type PlayStep, useLinearAnimationSequence } from './useLinearAnimationSequence';
import { type ListPlays, useSequenceQueue } from './useSequenceQueue';

/** What field, court and cards show: the newest answer may be some plays ahead of it. */
export interface PlayOnScreen {
  /** Nothing has been heard of the game yet. */
  isAwaited: boolean;
  play?: DatavizPlay;
  /** The animations of the play. */
  steps: readonly PlayStep[];
  /** What of the play has happened on screen. */
  begun: readonly PlayAction[];
  /** The game pauses, and its last play is over. */
  gameBreak?: DatavizGameState;
  /** Of those who made the play. */
  playerStats?: DatavizResponse['playerStats'];
  /** Who stands on which half. */
  left?: TeamDetails;
  right?: TeamDetails;
  /** Also before the teams are known. Until it is told who stands where, the home team is on the left. */
  isOnLeft(team: TeamReference | undefined): boolean;
}

/** The one place that decides what is on screen: whatever a sport draws is read from here. */
export function usePlayOnScreen(listPlays: ListPlays): PlayOnScreen {
  const { supportedAnimations } = useConfigContext();
  const { datavizResponse, getTeamDetails } = useGameDataContext();
  const { state, moveSequenceForward } = useSequenceQueue(datavizResponse, listPlays, supportedAnimations);
  const item = currentPlayOf(state);
  const isPlayed = item?.play.key === state.startedPlayKey;
  const { steps, lastBegun } = useLinearAnimationSequence(isPlayed ? item : undefined, moveSequenceForward);
  const { play, playerStats, teamPositions = datavizResponse?.teamPositions } = item ?? {};
  const sideOf = (team: TeamReference | undefined) => getTeamDetails(team)?.side ?? team;
  return {
    isAwaited: state === emptyQueue,
    play,
    steps,
    begun: state.isSequenceFinished ? (play?.actions ?? []) : steps.slice(0, lastBegun + 1).map(({ action }) => action),
    gameBreak: shownBreakOf(state),
    playerStats,
    left: getTeamDetails(teamPositions?.left),
    right: getTeamDetails(teamPositions?.right),
    isOnLeft: (team) => sideOf(team) === (sideOf(teamPositions?.left) ?? TeamSide.Home),
  };
}
