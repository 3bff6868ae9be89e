import type { BasketActionType, FootballActionType } from './playKinds';
import type { TeamSide } from './vocabulary';

// What the score service tells of the play on the field. Everything may be missing.

/** A side, or the abbreviation by which the service knows the team. */
export type TeamReference = TeamSide | (string & {});

/** One step of a play. Steps are shown in their order. */
export interface PlayAction {
  type: FootballActionType | BasketActionType;
  key: string;
  team?: TeamReference;
  /** Basketball: where it happened, on a court of 1,128 by 600 with the first corner at its far left. */
  coordX?: number;
  coordY?: number;
  playerCards?: readonly PlayerCardReference[];
  /** Football, shapes: yards from the goal line on the left, where the ball started and where it ended. */
  yardStart?: number;
  yardEnd?: number;
  /** Football, line markers: yards from the goal line on the left, to which the two lines move. */
  scrimmageMarker?: number;
  yardMarker?: number;
  /** Banners. */
  title?: string;
  description?: string;
}

export interface PlayerCardReference {
  playerId: number | string;
  /** What the card says of the player: "3 PTS". */
  description?: string;
}

export interface DatavizPlay {
  key?: string;
  actions?: readonly PlayAction[];
  description?: string;
  /** Whose logo stands beside the description; otherwise that of the side in possession. */
  descriptionCardTeam?: TeamReference;
  possession?: TeamReference;
  /** "6 plays, 45 yards". */
  driveAccumulated?: string;
  /** "2nd & 7 at CHI 33". */
  location?: string;
  /** Football: yards from the goal line on the left. */
  scrimmageLine?: number | null;
  yardLine?: number | null;
  /** Football: the side that defends its own last 20 yards. */
  redZone?: TeamReference | 'None';
}

export interface DatavizGameState {
  type?: string;
  description?: string;
}

/** Basketball: a play among the last ones, newest last. */
export interface SequenceItem {
  play: DatavizPlay & { key: string; actions: readonly PlayAction[] };
  /** The same as long as the actions look the same. */
  animateActionsHash: string;
  timestamp: string;
}

export interface PlayerStatistic {
  label: string;
  value: number | string;
}

export interface DatavizResponse {
  timestamp?: string;
  play?: DatavizPlay;
  gameState?: DatavizGameState;
  teamPositions?: { left?: TeamReference; right?: TeamReference };
  playerStats?: readonly { playerId: number | string; stats: readonly PlayerStatistic[] }[];
  sequence?: readonly SequenceItem[];
}

export interface DatavizTeam {
  name?: string;
  abbrName?: string;
  color?: string;
  logo?: string;
}

export interface DatavizTeams {
  home?: DatavizTeam;
  away?: DatavizTeam;
}

export interface DatavizPlayer {
  team?: TeamReference;
  name?: string;
  abbreviatedName?: string;
  image?: string;
  number?: number | string;
  position?: string;
}

export type DatavizPlayers = Readonly<Record<string, DatavizPlayer>>;

/** What a competition shows. A record that is missing switches off all that it lists. */
export interface FeaturesConfig {
  animations?: Readonly<Record<string, boolean>>;
  tabs?: Readonly<Record<string, boolean>>;
  features?: Readonly<Record<string, boolean>>;
}
