import type { LinkedAttachments } from '../records/linkedRecords';

/** A bet that is ready made. */
export interface PulseCard {
  id: string;
  order?: number;
  title?: string;
  shortTitle?: string;
  imageUrl?: string;
  /** "SINGLE", "PARLAY" or "SGP". */
  cardType?: string;
  legs?: { marketId: string; selectionId?: number; description?: string }[];
  americanOdds?: number;
  decimalOdds?: number;
  tags?: string[];
  narrative?: string;
  options?: unknown[];
  isLocked?: boolean;
  /** By kind of page. */
  publishedTo?: Readonly<Record<string, { published?: boolean }>>;
  origin?: string;
}

/** The cards, with the markets that they point to. */
export interface PulseAnswer {
  cards: PulseCard[];
  scanData?: { attachments?: LinkedAttachments };
}
