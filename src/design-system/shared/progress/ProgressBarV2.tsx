/*
 * Draws the same frame and counter as ProgressBar but animates the value instead of the finished
 * width. An effect moves the shared value towards currentValue, and the animated style turns each
 * step into a percentage. The counter's text and aria-valuenow take the new value at once, ahead
 * of the fill.
 */
import { useEffect } from 'react';
import Animated, { useSharedValue, withTiming } from 'react-native-reanimated';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { ProgressBarVariants } from '../../sportsbook/constants/ProgressBarVariants';
import { colorOf } from '../../sportsbook/styles/colorOf';
import { Text } from '../../sportsbook/text/Text';
import { BAR_HEIGHT, BarFrame, fillColors } from './barParts';
import { fillPercentage } from './fillPercentage';
import type { ProgressBarProps } from './ProgressBar';
import { ProgressBarCounter } from './ProgressBarCounter';

interface ProgressBarV2Props extends Omit<
  ProgressBarProps,
  'hasSeparator' | 'noFloorPercentage' | 'noCeilingPercentage'
> {
  /**
   * The bounds of the fill in percent. Their defaults of 5 and 95 hold without a counter too,
   * whereas ProgressBar then uses 0 and 100.
   */
  minimumPercentage?: number;
  maximumPercentage?: number;
}

const DURATION_IN_MS = 300;

/** A bar whose fill glides to each new value, also while the script is busy. */
export function ProgressBarV2({
  currentValue,
  maximum,
  displayValue = currentValue,
  handicap,
  variant = ProgressBarVariants.isProgressDefault,
  showCounter = false,
  minimumPercentage = 5,
  maximumPercentage = 95,
}: ProgressBarV2Props) {
  const { backgroundColors } = useStyleTheme();
  // Starts at the first value, so the bar does not grow from nothing when it appears.
  const shown = useSharedValue(currentValue);

  useEffect(() => {
    shown.set(withTiming(currentValue, { duration: DURATION_IN_MS }));
  }, [currentValue, shown]);

  // On a device this function runs on the UI thread, and fillPercentage must be able to run there
  // with it. The maximum and the bounds are plain dependencies: a change in them moves the fill
  // without a glide.
  const fill = useAnimatedStyle(
    () => ({
      width: `${fillPercentage(shown.get(), maximum, { minimum: minimumPercentage, maximum: maximumPercentage })}%`,
    }),
    [shown, maximum, minimumPercentage, maximumPercentage],
  );
  return (
    <BarFrame handicap={handicap} accessible accessibilityRole="progressbar" aria-valuenow={currentValue}>
      <Animated.View
        style={[
          { height: BAR_HEIGHT, borderRadius: BAR_HEIGHT },
          { backgroundColor: colorOf(backgroundColors, fillColors[variant]) },
          fill,
        ]}
      >
        {showCounter && (
          <ProgressBarCounter>
            <Text fontSize="tinycopy" fontVariation="bold">
              {displayValue}
            </Text>
          </ProgressBarCounter>
        )}
      </Animated.View>
    </BarFrame>
  );
}
