import type { Status } from './experienceDocuments';

// The earlier form of a game's cards: the app puts the choices of each card together and asks for them.

interface LineRange {
  value: number;
  min?: number;
  max?: number;
  increment?: number;
}

/** Ids of what the experience describes; the first of each list is the one in force. */
export interface CardOptions {
  templates?: string[];
  periods?: string[];
  players?: string[];
  teams?: string[];
  lines?: LineRange;
}

/** One leg of a card. */
export interface ChoiceStructure {
  operator?: string;
  position?: string;
  type?: string;
  label?: string;
  template?: string;
  line?: number;
}

export interface StaticLine {
  period: string;
  value: number;
  min?: number;
  max?: number;
  increment?: number;
}

interface CardBase {
  id: string;
  title?: string;
  displayOrder: number;
  cardStyle?: string;
  operator?: string;
  choiceStructure?: ChoiceStructure[];
  options?: CardOptions;
  defaultOptions?: CardOptions;
  /** Periods for which a choice of a team includes the tie. */
  tieInclusiveOptions?: { periods?: string[] };
}

export interface GraphSubCard extends CardBase {
  subType: string;
}

export interface GraphCard extends CardBase {
  type: string;
  staticLines?: StaticLine[];
  subCards?: GraphSubCard[];
  /** One for each player; its id holds "${PLAYER_ID}" and "${CARD_ID}". */
  subCardsTemplate?: GraphSubCard;
}

export interface GraphCardGroup {
  id: string;
  displayOrder: number;
  title?: string;
  cardStyle?: string;
  cards?: GraphCard[];
}

interface TemplateDescription {
  id: string;
  name?: string;
  choiceOptions?: string[];
}

interface PeriodDescription {
  id: string;
  description?: string;
  status?: string;
}

interface PlayerDescription {
  id: string;
  description?: string;
  status?: string;
  teamId?: string;
  assets?: { teamLogo?: string; headshot?: string };
}

export interface TeamDescription {
  id: string;
  description?: string;
  abbr?: string;
  side?: 'HOME' | 'AWAY';
  compositeIds?: string[];
  assets?: { teamLogo?: string; headshot?: string };
}

interface GraphExperienceBase {
  id?: string;
  /** The game's id at the pricing and placing services. */
  eventId: string;
  sportexEventId: string;
  eventName?: string;
  competition?: string;
  competitionId?: string;
  status: Status;
  inPlay?: boolean;
  /** How far prices and states have been seen. */
  hwm?: string;
  statusHwm?: string;
  content: { cardGroups?: GraphCardGroup[]; cards?: GraphCard[] };
}

/** As the service sends it. */
export interface GraphExperienceOnWire extends GraphExperienceBase {
  optionsDescriptions?: {
    templates?: TemplateDescription[];
    periods?: PeriodDescription[];
    players?: PlayerDescription[];
    teams?: TeamDescription[];
  };
}

type ById<Described> = Readonly<Record<string, Described>>;

/** As the cards read it: checked, with descriptions by id and a sub card for each player. */
export interface GraphExperience extends GraphExperienceBase {
  optionsDescriptions: {
    templates: ById<TemplateDescription>;
    periods: ById<PeriodDescription>;
    players: ById<PlayerDescription>;
    teams: ById<TeamDescription>;
  };
}
