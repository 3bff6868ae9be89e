import type { LiveAttachments } from './attachments';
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
}

export interface PlayerCardEvent {
  eventId: number;
  eventName?: string;
  eventDate?: string;
  homeTeamId?: number;
  awayTeamId?: number;
  teams?: number[];
  competitionName?: string;
  /** The path of the event's page. */
  url?: string;
}

/** The players of a competition, with the markets on what they do. */
export interface PlayerPropsDocument {
  eventsMap?: Readonly<Record<string, PlayerCardEvent>>;
  playersMap?: Readonly<Record<string, PlayerCardPlayer>>;
  teamsMap?: Readonly<Record<string, LiveTeam & { jerseyBg?: string }>>;
  playersInEvent?: PlayerCardPlayer[];
  /** By the name of the statistic, such as "Points". */
  statPillToMarketsMap?: Readonly<Record<string, PlayerCardMarket[]>>;
  attachments?: LiveAttachments;
}

export interface PlayerCardMarket {
  marketId: string;
  marketType?: string;
  title?: string;
  selections?: { marketId: string; selectionId: number; label?: string; handicap?: number }[];
}
