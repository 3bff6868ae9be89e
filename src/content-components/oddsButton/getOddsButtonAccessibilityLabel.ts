/** What each text of the button is called. */
export const describeName = (superText: string) => `Label: ${superText}`;
export const describeOdds = (odds: string) => `Odds: ${odds}`;

/** What a screen reader says: "Label: Over 224.5, Odds: -110, $10 wins $19.09". */
export function getOddsButtonAccessibilityLabel(
  odds?: string,
  superText?: string,
  subTextAccessibilityLabel?: string,
  subText?: string,
) {
  const parts = [
    superText && describeName(superText),
    odds && describeOdds(odds),
    subTextAccessibilityLabel || subText,
  ];
  return parts.filter(Boolean).join(', ');
}
