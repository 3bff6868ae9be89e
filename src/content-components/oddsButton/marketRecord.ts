import { type OddsButtonProps, OddsMovement } from './oddsButtonSchema';

/** How the shell writes the line above the price. */
export const HandicapVariant = {
  OVER: 'OVER',
  UNDER: 'UNDER',
  NONE: 'NONE',
  CUSTOM: 'CUSTOM',
  SIGNED: 'SIGNED',
  TRAILING_PLUS: 'TRAILING_PLUS',
  HIDDEN: 'HIDDEN',
} as const;
export type HandicapVariant = (typeof HandicapVariant)[keyof typeof HandicapVariant];

/** A selection as the shell's market views take it. */
export interface MarketRecord {
  marketId: string;
  selectionId: string;
  handicap: string;
  handicapVariant: HandicapVariant;
  /** Absent where the shell finds the price itself. */
  priceUpdate?: { price: string; oddsChange: string };
  subText: string;
}

export interface MarketRecordSource extends Partial<OddsButtonProps> {
  handicapVariant?: HandicapVariant;
}

export function mapOddsButtonPropToMarketType({
  marketId = '',
  selectionId = '',
  superText = '',
  handicapVariant = HandicapVariant.CUSTOM,
  odds = '',
  oddsChange = OddsMovement.NONE,
  subText = '',
  useNativePricing = false,
}: MarketRecordSource): MarketRecord {
  return {
    marketId,
    selectionId: String(selectionId),
    handicap: superText,
    handicapVariant,
    ...(!useNativePricing && { priceUpdate: { price: odds, oddsChange: oddsChange.toUpperCase() } }),
    subText,
  };
}

export interface PressedSelection {
  selectionId: string;
  marketId: string;
}

/** What a press in one of the shell's market views tells. */
export interface SelectionPressEvent {
  nativeEvent: PressedSelection;
}

/** The platform adds fields of its own to an event. */
export const pressedSelection = ({
  nativeEvent: { selectionId, marketId },
}: SelectionPressEvent): PressedSelection => ({
  selectionId,
  marketId,
});
