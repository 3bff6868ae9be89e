import { OddsMovement } from './oddsButtonSchema';

interface Price {
  /** Whose price it is: a list may give its button another selection. */
  selection: string;
  /** Absent while the button shows no price. */
  odds: string | undefined;
}

/** The price that a button showed last and which way it had moved. */
export interface ShownPrice extends Price {
  movement: OddsMovement;
  /** Goes up with every new price, so that each movement is shown from its start. */
  changes: number;
}

export interface NextPrice extends Price {
  oddsChange: OddsMovement;
  /** The movement is the step from the selection before to this one, which the customer took, not that of its own price. */
  isBetweenSelections?: boolean;
}

export const firstPrice = ({ selection, odds }: Price): ShownPrice => ({
  selection,
  odds,
  movement: OddsMovement.NONE,
  changes: 0,
});

/** The same price written the other way ("+150" and "2.50") has not moved. */
const isSameFormat = (one: string, other: string) => one.includes('.') === other.includes('.');

/**
 * Callers tell a price's last movement for as long as it stands, so the movement alone says nothing: it counts once,
 * when another price takes the place of the one on show. The same object means that nothing is new.
 */
export function followPrice(shown: ShownPrice, next: NextPrice): ShownPrice {
  const { selection, odds, oddsChange, isBetweenSelections = false } = next;
  if (selection !== shown.selection) {
    if (!isBetweenSelections || !odds) return firstPrice(next);
    return { selection, odds, movement: oddsChange, changes: shown.changes + 1 };
  }
  if (!odds) return shown.movement === OddsMovement.NONE ? shown : { ...shown, movement: OddsMovement.NONE };
  if (odds === shown.odds || isBetweenSelections) return shown;
  const hasMoved = shown.odds !== undefined && isSameFormat(odds, shown.odds);
  return { selection, odds, movement: hasMoved ? oddsChange : OddsMovement.NONE, changes: shown.changes + 1 };
}
