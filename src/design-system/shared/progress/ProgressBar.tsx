import { ProgressBarVariants } from '../../sportsbook/constants/ProgressBarVariants';
import { Box } from '../../sportsbook/layout/Box';
import { Text } from '../../sportsbook/text/Text';
import { BAR_HEIGHT, BarFrame, fillColors } from './barParts';
import { fillPercentage } from './fillPercentage';
import { ProgressBarCounter } from './ProgressBarCounter';

export interface ProgressBarProps {
  currentValue: number;
  /** The value that fills the bar. */
  maximum: number;
  /** What the counter says. */
  displayValue?: number | string;
  /** The line of the bet. */
  handicap?: number | string;
  variant?: ProgressBarVariants;
  showCounter?: boolean;
  /** Where the end zone begins. */
  hasSeparator?: boolean;
  // A counter stays over the bar unless these let it go to the very ends.
  noFloorPercentage?: boolean;
  noCeilingPercentage?: boolean;
}

/** With a counter, the fill leaves room for half of it on both sides. */
const COUNTER_BOUNDS = { minimum: 5, maximum: 95 };

/** How far a value has come on its way to a target. */
export function ProgressBar({
  currentValue,
  maximum,
  displayValue = currentValue,
  handicap,
  variant = ProgressBarVariants.isProgressDefault,
  showCounter = false,
  hasSeparator = false,
  noFloorPercentage = !showCounter,
  noCeilingPercentage = !showCounter,
}: ProgressBarProps) {
  const percentage = fillPercentage(currentValue, maximum, {
    minimum: noFloorPercentage ? 0 : COUNTER_BOUNDS.minimum,
    maximum: noCeilingPercentage ? 100 : COUNTER_BOUNDS.maximum,
  });
  return (
    <BarFrame
      handicap={handicap}
      accessible
      accessibilityRole="progressbar"
      aria-valuemin={0}
      aria-valuemax={maximum}
      aria-valuenow={currentValue}
      aria-valuetext={showCounter ? String(displayValue) : undefined}
    >
      <Box width={`${percentage}%`} height="100%" borderRadius={BAR_HEIGHT} backgroundColor={fillColors[variant]}>
        {showCounter && (
          <ProgressBarCounter>
            <Text fontSize="tinycopy" fontVariation="bold" numberOfLines={1}>
              {displayValue}
            </Text>
          </ProgressBarCounter>
        )}
      </Box>
      {hasSeparator && (
        <Box absolute right={0} top={-3} height={BAR_HEIGHT + 6} borderRightWidth={2} borderRightColor="interactive" />
      )}
    </BarFrame>
  );
}
