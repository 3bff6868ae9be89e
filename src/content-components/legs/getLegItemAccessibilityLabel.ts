/**
 * Leaves out empty parts with their separators: "Selection 1 of 3", "Spread", "Denver" and "-3.5"
 * give "Selection 1 of 3, Denver -3.5 - Spread. ".
 */
export function getLegItemAccessibilityLabel(
  selectionLabel: string,
  marketName: string,
  runnerName: string,
  handicap?: string,
  eventName?: string,
  isLink = false,
) {
  const runner = handicap ? `${runnerName} ${handicap}` : runnerName;
  const event = eventName ? `, ${eventName}` : '';
  const position = selectionLabel && `${selectionLabel}, `;
  return `${position}${runner} - ${marketName}${event}${isLink ? ', click to navigate to the event' : ''}. `;
}
