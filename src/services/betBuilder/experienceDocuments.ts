import type { Choice } from './choiceDocuments';

/** How far each kind of news of an event has been seen. */
export interface LogicalClock {
  price?: number;
  status?: number;
  structure?: number;
}

/** Whether an experience, an event or a choice can be used. */
export const Status = { Active: 'ACTIVE', Suspended: 'SUSPENDED', Closed: 'CLOSED' } as const;
export type Status = (typeof Status)[keyof typeof Status];

export interface ParticipantReference {
  id: string;
  type?: 'PLAYER' | 'TEAM';
}

/** What the customer has chosen on a card; the first of each list counts. */
export interface SelectedOptions {
  periods?: string[];
  participants?: ParticipantReference[];
  participantsVersus?: ParticipantReference[];
  /** Of a "LINE" sub card, or of all players on a "STATIC_LINE" card. */
  lines?: LineOption;
}

/** A line that the customer can move between both ends. */
export interface LineOption {
  value: number;
  min?: number;
  max?: number;
  /** The step; 1 when absent. */
  increment?: number;
}

export interface BuilderLeg {
  /** Absent while there is nothing to bet on. */
  choiceId?: string;
  label: string;
  accessibilityLabel?: string;
}

export interface BuilderSubCard {
  /** The card's id and one more part: "card:7:p9". */
  id: string;
  type?: string;
  title?: string;
  subTitle?: string;
  legs?: BuilderLeg[];
  selectedOptions?: SelectedOptions;
}

export interface BuilderCard {
  /** "card:7:" */
  id: string;
  type?: string;
  title?: string;
  selectedOptions?: SelectedOptions;
  availableOptions?: { periods?: string[]; participants?: ParticipantReference[] };
  /** Either legs or sub cards. */
  legs?: BuilderLeg[];
  subCards?: Readonly<Record<string, BuilderSubCard>>;
  subCardDisplayOrder?: string[];
  /** Over the columns, where each sub card is a row. */
  subCardLegHeadings?: string[];
  /** Of player combos: which median line the players' tiles show. */
  propKey?: string;
  /** Of player combos: "{playerListAnd} to combine for **{line}+ points** in the {period}". */
  choiceDescriptionTemplate?: string;
}

/** Who the builder's bets may be about, by id. */
export interface ParticipantsMeta {
  players: Readonly<
    Record<
      string,
      {
        id: string;
        description: string;
        shortName?: string;
        teamId: string;
        headshot?: string;
        /** What the player is as likely to pass as to miss, by statistic. */
        medianLines?: Readonly<Record<string, number>>;
      }
    >
  >;
  teams: Readonly<Record<string, { id: string; description: string; abbr: string; logo?: string; jersey?: string }>>;
}

export interface ExperienceMeta {
  options: {
    periods: Readonly<Record<string, { id: string; description: string }>>;
    participants: ParticipantsMeta;
  };
}

/** All that the bet builder offers on one event. */
export interface Experience {
  eventId: string;
  /** The event's name at the pricing and placing services. */
  rampEventId?: string;
  status?: Status;
  gameStatus?: string;
  inPlay?: boolean;
  eventName?: string;
  competitionName?: string;
  /** Milliseconds since 1970, as text. */
  startTime?: string;
  content?: {
    cards?: Readonly<Record<string, BuilderCard>>;
    groups?: Readonly<Record<string, { id: string; type: string; title?: string; cards: string[] }>>;
    layout?: { displayOrder: string[] };
  };
  metaData?: ExperienceMeta;
}

export type Choices = Readonly<Record<string, Choice>>;

export interface ExperienceAnswer {
  experience: Experience;
  choices?: Choices;
  logicalClock?: LogicalClock;
}

/** By event id: only what has moved since. */
export type EventStatuses = Readonly<Record<string, { status?: Status; logicalClock?: LogicalClock }>>;

export interface EventSwitcherAnswer {
  competitions: Readonly<
    Record<string, { competitionId: number; competitionName: string; eventIds: string[]; logo?: string }>
  >;
  events: Readonly<
    Record<
      string,
      {
        id: string;
        competitionId: number;
        eventNameAbbr: string;
        /** ISO 8601, or milliseconds since 1970. */
        startTime: string | number;
        assets?: { leftTeamLogo?: string; rightTeamLogo?: string };
      }
    >
  >;
  firstEvent?: string;
}
