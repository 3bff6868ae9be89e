/**
 * The characters that a part of a web address may hold, as a class of a regular expression. Promotion codes come in
 * capitals; names never do.
 */
export const urlParameterConstraint = "[A-Za-z0-9'-]";

const others = new RegExp(urlParameterConstraint.replace('[', '[^'), 'g');

/** "Home Team v Away Team" becomes "home-team-v-away-team". */
export function formatStringToSafePathComponent(text: string): string {
  return text.trim().toLowerCase().replace(others, '-');
}
