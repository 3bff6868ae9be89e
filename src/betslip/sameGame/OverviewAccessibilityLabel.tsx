/*
 * Renders a heading one unit high that has no text to see, just a label for screen readers.
 */
import { Box } from '#/design-system/sportsbook/layout/Box';
import type { OverviewAccessibilityLabelItem } from '../screen/sections/betslipItem';

/** Tells a screen reader what the legs below make up together. Nobody sees it. */
export function OverviewAccessibilityLabel(props: Omit<OverviewAccessibilityLabelItem, 'type'>) {
  const { numberOfSelections, betslipContainerKey, legDetails } = props;
  // Zero or an unknown number of selections leaves nothing to announce.
  if (!numberOfSelections) return null;
  // Counts of 2 and 3 give "2 SGP bets" and "and 3 selections". A missing part is an empty string,
  // and the trim below removes the space it may leave at either end.
  const label = QVLocalisedString(`betSlipContainer.accessibility.overviewLabel.${betslipContainerKey}`, {
    numberOfSelections,
    sgpLegs: legDetails?.sgpCount ? `${legDetails.sgpCount} SGP bets` : '',
    straightLegs: legDetails?.straightsCount ? `and ${legDetails.straightsCount} selections` : '',
  });
  return (
    <Box height={1} backgroundColor="content" accessible accessibilityRole="header" accessibilityLabel={label.trim()} />
  );
}
