/*
 * Shows the chosen leg's logo as a button, with a small replace marker while it can be pressed,
 * and draws nothing once the leg has left the betslip.
 */
import { RewardIcon } from '#/content-components/tags/RewardIcon';
import { Circle } from '#/design-system/sportsbook/layout/Circle';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { SelectionLogo } from './SelectionLogo';
import { useEarlyWinTokenSelectedLegDetails } from './useEarlyWinTokenSelectedLegDetails';

/**
 * The 36 wide logo centred in the 44 wide button leaves 4 at the side, so the marker overlaps the
 * logo's box by 12.
 */
const MARKER_SIZE = 16;

interface EarlyWinTokenSelectedLegTouchableProps {
  selectedRunnerId: string;
  onInteraction: () => void;
  /**
   * Takes away the marker as well as the press.
   */
  disabled?: boolean;
}

/** The leg that an early win is for. A press leads to the others. */
export function EarlyWinTokenSelectedLegTouchable({
  selectedRunnerId,
  onInteraction,
  disabled = false,
}: EarlyWinTokenSelectedLegTouchableProps) {
  const leg = useEarlyWinTokenSelectedLegDetails(selectedRunnerId);
  if (!leg) return null;
  // The label names the leg here because the logo hides its children from accessibility.
  return (
    <Touchable
      width={44}
      height={44}
      alignChildren="center"
      contentPosition="center"
      accessibilityRole="button"
      accessibilityLabel={`${leg.name}, ${QVLocalisedString('generosity.EARLY_WIN.betslip.legSelector.heading')}`}
      disabled={disabled}
      onInteraction={onInteraction}
    >
      <SelectionLogo logo={leg.logoSrc} shortName={leg.nameAbbr} />
      {!disabled && (
        <Circle size={MARKER_SIZE} absolute top={0} right={0} backgroundColor="primary">
          <RewardIcon iconName="GeneralReplace" size="xs" color="coreWhite" />
        </Circle>
      )}
    </Touchable>
  );
}
