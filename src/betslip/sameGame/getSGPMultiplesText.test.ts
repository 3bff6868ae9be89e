/*
 * Checks the whole sentence, spaces included, for one and several parlays, with and without other
 * selections, prefix and abbreviation.
 */
import { expect, test } from 'vitest';
import { getSGPMultiplesText } from './getSGPMultiplesText';

// The second case expects two spaces before the plus sign; SGPMultiplesSummary narrows them on
// display.
test.each([
  [{ includesMultipleSGP: 2 }, 'Includes: 2 Revo Vari Zazero™ bets'],
  [{ includesMultipleSGP: 1, includesSelections: 3 }, 'Includes: 1 Revo Vari Zazero™  + 3 selections'],
  [
    { includesMultipleSGP: 2, includesSelections: 1, shouldRemovePrefix: true, shouldAbbreviate: true },
    '2 SGP bets + 1 selection',
  ],
])('%j reads "%s"', (words, text) => expect(getSGPMultiplesText(words)).toBe(text));
