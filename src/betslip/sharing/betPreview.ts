import { formatHandicap } from '#/config/text/handicaps';
import { Content } from '../model/receipts/receiptModel';

export const BetTypeLabel = { STRAIGHT: 'straight', PARLAY: 'parlay', SGP: 'sgp', SGP_PLUS: 'sgpPlus' } as const;
export type BetTypeLabel = (typeof BetTypeLabel)[keyof typeof BetTypeLabel];

export const SourceModule = { MY_BETS: 'MyBets', BET_RECEIPT: 'BetReceipt' } as const;
export type SourceModule = (typeof SourceModule)[keyof typeof SourceModule];

export interface BetPreviewLeg {
  marketId: string;
  selectionId: number | string;
  eventId: string;
  eventDescription?: string;
  selectionName?: string;
  logoUrl?: string;
  secondaryLogoUrl?: string;
  marketName?: string;
  startTime: string;
  price?: string;
}

/** What the shell draws a picture of a shared bet from. */
export interface BetPreview {
  betId: string;
  betType: BetTypeLabel;
  combinedOdds?: string;
  /** Never empty. */
  legs: BetPreviewLeg[];
  sourceModule: SourceModule;
}

const labels: Partial<Record<Content, BetTypeLabel>> = {
  [Content.Parlay]: BetTypeLabel.PARLAY,
  [Content.SGP]: BetTypeLabel.SGP,
  [Content.SGMMultiples]: BetTypeLabel.SGP_PLUS,
  [Content.Straights]: BetTypeLabel.STRAIGHT,
};
/** Nothing for bets that no picture is drawn of. */
export const mapContentToBetTypeLabel = (content: Content): BetTypeLabel | undefined => labels[content];

export function getSelectionNameWithHandicap(
  selectionName: string | undefined,
  handicap: number | undefined,
  marketName = '',
): string | undefined {
  if (!selectionName || !handicap) return selectionName;
  const isTotal = /total/i.test(marketName) && /^(over|under)$/i.test(selectionName);
  return `${selectionName} ${formatHandicap(handicap, isTotal)}`;
}
