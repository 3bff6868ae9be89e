/** What a screen reader says: "Label: Over 224.5, Odds: -110, $10 wins $19.09". */
export function getOddsButtonAccessibilityLabel(
  odds?: string,
  superText?: string,
  subTextAccessibilityLabel?: string,
  subText?: string,
) {
  const parts = [superText && `Label: ${superText}`, odds && `Odds: ${odds}`, subTextAccessibilityLabel || subText];
  return parts.filter(Boolean).join(', ');
}
