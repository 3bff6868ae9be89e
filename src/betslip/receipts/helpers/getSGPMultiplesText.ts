/*
 * Joins the localised pieces that describe a multiple of same game parlays into one line of text.
 */
import type { SGPMultiples } from '#/betslip/model/receipts/receiptModel';

/** "2 SGP bets + 1 selection" */
export function getSGPMultiplesText({ sameGameParlaysCount, selectionCount }: SGPMultiples): string {
  // With a selectionCount of 0 the last entry is false instead of a text about no selections.
  const words = [
    QVLocalisedString('betActionButton.multiples.SGPAbbreviated', { quantity: sameGameParlaysCount }),
    QVLocalisedString({
      quantity: sameGameParlaysCount,
      one: 'betActionButton.multiples.SGPbets.one',
      other: 'betActionButton.multiples.SGPbets.other',
    }),
    selectionCount > 0 &&
      QVLocalisedString(
        {
          quantity: selectionCount,
          one: 'betActionButton.multiples.selection.one',
          other: 'betActionButton.multiples.selection.other',
        },
        { quantity: selectionCount },
      ),
  ];
  // Drops that false and blank translations, so that no doubled or trailing spaces are left by the
  // join.
  return words.filter((word) => word && word.trim()).join(' ');
}
