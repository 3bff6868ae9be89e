import type { LinkedAttachments } from '../records/linkedRecords';
import type { LiveTeam, TeamKey } from './teams';

/** Teams and players of an event. */
export interface LivePlayersDocument {
  event: {
    leftTeam?: TeamKey;
    rightTeam?: TeamKey;
    homeTeam?: LiveTeam;
    awayTeam?: LiveTeam;
    homeTeamName?: string;
    awayTeamName?: string;
  };
  /** By player id. */
  playerMap: Readonly<Record<string, LivePlayer>>;
}

export interface LivePlayer {
  name?: string;
  abbreviatedName?: string;
  /** On the shirt. */
  number?: number;
  position?: string;
  /** "Home" or "Away". */
  team?: string;
  image?: string;
  teamLogo?: string;
}

export interface PlayerMarket {
  marketId: string;
  title?: string;
  /** What the market counts, as the box score names it. */
  stats?: string[];
  selections?: { selectionId: number }[];
}

/** The markets beside the rows of the box score or the plays: by kind of market, then by player. */
export interface PlayerMarketsDocument {
  groups: { type: string; label?: string; showHeader?: boolean; selectionColumns?: string[] }[];
  groupMap: Readonly<Record<string, Readonly<Record<string, { markets?: PlayerMarket[] }>>>>;
  /** Of the markets of one player and kind. */
  displayLimit?: number;
  attachments?: LinkedAttachments;
}
