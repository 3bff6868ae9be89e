import { capitalise } from '#/config/text/displayWords';

// What screen readers say of a selection.

const selected = () => ` ${QVLocalisedString('accessibility.itemSelected')}`;

/** "Bears at Lions" */
export const createTwoCompetitorsLabel = (separator: string, first: string, second: string) =>
  `${first} ${separator} ${second}`;

/** "Moneyline, Bears, +150 Selected" */
export function createTeamAndMarketLabel(
  runnerName: string,
  marketName: string | undefined,
  further: readonly (string | undefined)[] = [],
  isSelected = false,
  isMarketNameDropped = false,
): string {
  // "Yes" alone says nothing.
  const needsMarket = !isMarketNameDropped || runnerName === 'Yes' || runnerName === 'No';
  const parts = [needsMarket && marketName, runnerName, ...further];
  return parts.filter(Boolean).join(', ') + (isSelected ? selected() : '');
}

/** "Total Points, Over 45.5, -110 Odds Selected" */
export function appendToTeamAndMarketAccessibilityLabel(
  label: string,
  overUnder: string | undefined,
  line: number | string | undefined,
  odds: string | undefined,
  isSelected = false,
): string {
  const side = overUnder && capitalise(overUnder);
  const lineText = line === undefined || line === '' ? '' : String(line);
  const suffix = side && lineText ? `, ${side} ${lineText}` : side ? ` ${side}` : lineText && `, ${lineText}`;
  return `${label.trim()}${suffix}${odds ? `, ${odds} Odds` : ''}${isSelected ? selected() : ''}`;
}
