import type { Needs } from '../needs';
import type { LinkedAttachments } from '../records/linkedRecords';
import type { LiveTeam } from './teams';

export interface PlayerCardPlayer {
  id: string;
  name?: string;
  /** On the shirt. */
  number?: string | number;
  position?: string;
  positionLong?: string;
  /** The abbreviation of the player's team. */
  team?: string;
  image?: string;
  jerseyPng?: string;
  jerseySvg?: string;
  teamLogo?: string;
  teamLogoSvg?: string;
  /** The player's own in markets on players. */
  selectionIds?: number[];
  /** Of the season, the most telling group first. */
  stats?: PlayerStatsGroup[];
  /** The last games, the latest first. */
  pastEvents?: PlayerPastEvent[];
  pff?: PlayerInsights;
}

export interface PlayerStatsGroup {
  title?: string;
  values?: { title: string; value?: string | number }[];
}

export interface PlayerPastEvent {
  eventId?: number | string;
  eventDate?: string;
  /** "@" or "vs" */
  matchupDelimiter?: string;
  opposingTeam?: LiveTeam;
  performances?: PlayerPerformance[];
}

/** What the player did in a game, and the types of the markets that count it. */
interface PlayerPerformance {
  value?: number;
  marketTypes?: string[];
}

/** What American football's analysts say of the player's next game. */
export interface PlayerInsights {
  gameScript?: { header?: string; text?: string };
  /** In what the coming opponent is like others: "coverage" or "defense". */
  comparedDefenseType?: string;
  comparedTeam?: string;
  /** The last games against teams that are like the coming opponent. */
  pastEvents?: PlayerPastEvent[];
}

export interface PlayerCardEvent {
  eventId: number;
  eventName?: string;
  eventDate?: string;
  homeTeamId?: number;
  awayTeamId?: number;
  /** As the event is written: away team first where the sport has it so. */
  teams?: { leftTeam: string; delimiter: string; rightTeam: string };
  competitionName?: string;
  /** The path of the event's page. */
  url?: string;
  /** Its main markets, laid out as an item of a page. */
  gamelines?: { component: string; readonly [property: string]: unknown };
}

/** The players of a competition, with the markets on what they do. */
export interface PlayerPropsDocument {
  eventsMap?: Readonly<Record<string, PlayerCardEvent>>;
  playersMap: Readonly<Record<string, PlayerCardPlayer>>;
  teamsMap?: Readonly<Record<string, LiveTeam & { jerseyBg?: string }>>;
  playersInEvent?: PlayerCardPlayer[];
  /** By the name of the statistic, such as "Points". */
  statPillToMarketsMap?: Readonly<Record<string, PlayerCardMarket[]>>;
  attachments?: LinkedAttachments;
}

/** A player's page stands without a statistic that has no list of markets. */
export const playerPropsNeeds: Needs<PlayerPropsDocument> = {
  playersMap: { '*': { id: 'any' } },
  'statPillToMarketsMap?': { '*': [{ marketId: 'any' }] },
};

export interface PlayerCardMarket {
  marketId: string;
  marketType?: string;
  /** "Total Points" */
  name?: string;
  /** What follows "Will Rafe Corvane...": "score [under|over] {HANDICAP} points?" */
  title?: string;
  selections?: PlayerCardSelection[];
}

export interface PlayerCardSelection {
  marketId: string;
  selectionId: number;
  label?: string;
  handicap?: number;
  /** "O", "U" */
  handicapPrefix?: string;
  decimalDisplayOdds?: { decimalOdds?: number };
  americanDisplayOdds?: { americanOddsInt?: number };
}
