/**
 * Builds the sentence from localised pieces in a fixed order: prefix, counted name, the word for
 * bets, then the other selections. Both counts choose between a singular and a plural text.
 */
export interface SGPMultiplesWords {
  /** How many same game parlays the bet has, and how many other selections. */
  includesMultipleSGP: number;
  includesSelections?: number;
  shouldRemovePrefix?: boolean;
  /** "SGP" in place of the whole name. */
  shouldAbbreviate?: boolean;
}

/** "Includes: 2 SGP bets + 1 selection" */
export function getSGPMultiplesText(words: SGPMultiplesWords): string {
  const { includesMultipleSGP, includesSelections = 0, shouldRemovePrefix, shouldAbbreviate } = words;
  const prefix = shouldRemovePrefix ? '' : `${QVLocalisedString('betActionButton.multiples.prefix')}: `;
  const name = shouldAbbreviate ? 'betActionButton.multiples.SGPAbbreviated' : 'betActionButton.multiples.SGP';
  const parlays = QVLocalisedString(name, { quantity: includesMultipleSGP });
  const bets = QVLocalisedString({
    quantity: includesMultipleSGP,
    one: 'betActionButton.multiples.SGPbets.one',
    other: 'betActionButton.multiples.SGPbets.other',
  });
  const sameGames = `${prefix}${parlays} ${bets}`;
  // With no other selections the sentence stops here, so nothing is left dangling after the word
  // for bets.
  if (includesSelections === 0) return sameGames;
  const selections = QVLocalisedString(
    {
      quantity: includesSelections,
      one: 'betActionButton.multiples.selection.one',
      other: 'betActionButton.multiples.selection.other',
    },
    { quantity: includesSelections },
  );
  // Two or more parlays get a space here, as in "2 SGP bets + 1 selection"; for one parlay the
  // spacing comes from the localised pieces.
  return `${sameGames}${includesMultipleSGP > 1 ? ' ' : ''}${selections}`;
}
