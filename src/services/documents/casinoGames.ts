/** How a zone of the casino arranges its games. */
export const ZoneTypeValues = {
  DEFAULT: 'default',
  /** Two rows of small tiles. */
  TWO_ROW: '2_row',
  /** A big tile, then smaller ones in two rows. */
  SPOTLIGHT: 'spotlight',
  TALL: 'tall',
  CATEGORY: 'category',
} as const;
export type ZoneType = (typeof ZoneTypeValues)[keyof typeof ZoneTypeValues];

export interface CasinoZoneItem {
  /** What the launcher knows the game by. */
  id: string;
  /** What reports know it by. */
  ganId?: number | string;
  name: string;
  /** A badge: "NEW". */
  label?: string;
  backgroundImageUrl?: string;
  /** Lies over the background. */
  logoUrl?: string;
  /** What the game is about, as rich text: the customer reads it before they play. */
  modalBody?: readonly object[];
  /** Above that text. */
  icon?: { src: string; srcType: string };
}

/** Some games of the casino, as a page shows them. */
export interface CasinoZone {
  title?: string;
  layout: ZoneType;
  items?: readonly CasinoZoneItem[];
}

/** The games that a customer has played last; the latest comes first. */
export type RecentGamesBody = readonly { gameUid: string; logo?: string; background?: string }[];

interface CasinoImage {
  default?: string;
}

/** What the casino shows beside bets; only the first slice is read. */
export interface BetslipGamesBody {
  extraProductContent: readonly {
    title: string;
    games: readonly { gameId: string; logo?: CasinoImage; background?: CasinoImage }[];
  }[];
}

/** Quick games, a slice for each variant of the experiment with them. */
export interface HubGamesBody {
  extraProductContent: readonly { items?: readonly HubGameEntry[] }[];
}

export interface HubGameEntry {
  internalGameCode: string;
  displayName?: string;
  imageUrl?: string;
}

type Texts = readonly { text?: string }[];

/** A page of the casino's lobby: its first zone holds the games. */
export interface CategoryPageBody {
  pageConfig?: {
    content?: {
      data?: { zones?: readonly { data?: { body?: readonly { items?: readonly CategoryGameDocument[] }[] } }[] };
    };
  };
}

export interface CategoryGameDocument {
  uid: string;
  data: {
    label?: string;
    ganid?: number | string;
    display_name?: Texts;
    native_description?: Texts;
    flattened?: readonly { image?: { small?: { url?: string } } }[];
  };
}
