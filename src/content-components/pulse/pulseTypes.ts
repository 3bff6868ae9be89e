export const PulseCardType = { SINGLE: 'SINGLE', SGP: 'SGP', PARLAY: 'PARLAY' } as const;
export type PulseCardType = (typeof PulseCardType)[keyof typeof PulseCardType];

export const PulseHeaderSize = { SMALL: 'SMALL', LARGE: 'LARGE' } as const;
export type PulseHeaderSize = (typeof PulseHeaderSize)[keyof typeof PulseHeaderSize];

export const PulseCardsOrientation = { VERTICAL: 'VERTICAL', HORIZONTAL: 'HORIZONTAL' } as const;
export type PulseCardsOrientation = (typeof PulseCardsOrientation)[keyof typeof PulseCardsOrientation];

export const PulseCardsOrigins = {
  HOME: 'HOME',
  CUSTOM_PAGE: 'CUSTOM_PAGE',
  LIVE_EVENTS: 'LIVE_EVENTS',
  EVENT_PAGE: 'EVENT_PAGE',
} as const;
export type PulseCardsOrigins = (typeof PulseCardsOrigins)[keyof typeof PulseCardsOrigins];

/** Another line of a card's bet. */
export interface PulseOption {
  marketId: string;
  selectionId: number;
  /** "25.5+", between the buttons that step through the lines. */
  label: string;
  selectionDescription: string;
}

export interface PulseLeg {
  marketId: string;
  selectionId: number;
  description?: string;
}

/** A ready-made bet, as the pages hand it to the strip. */
export interface PulseItem {
  id: string;
  order?: number;
  position: number;
  /** "HOME", "EVENT" or "LIVE" */
  pageType: string;
  title: string;
  shortTitle?: string;
  narrative?: string;
  imageURL?: string;
  /** Absent for a single. */
  cardType?: PulseCardType;
  legs: readonly PulseLeg[];
  americanOdds?: number;
  decimalOdds?: number;
  tags?: readonly string[];
  eventId?: number;
  /** Those of a single's leg; otherwise the empty text and 0. */
  marketId: string;
  selectionId: number;
  options?: readonly PulseOption[];
  /** The price is under lock. */
  isLocked?: boolean;
}
