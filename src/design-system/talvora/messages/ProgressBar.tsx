/*
 * Draws a track with a fill on top of it and reports the range and the value to screen readers.
 * The width of the fill comes from `percentageOf`, which keeps it between 0 and 100 per cent: a
 * value of 30 between 20 and 60 is 10 of 40 and fills 25%.
 */
import { tokenMappers } from '../../styles/tokenMappers';
import type { Intent } from '../../styles/tokenMaps';
import { Box, type BoxProps } from '../layout/Box';
import { percentageOf } from './percentageOf';

export interface ProgressBarProps extends Omit<BoxProps, 'children'> {
  value?: number;
  min?: number;
  max?: number;
  intent?: Intent;
  /**
   * The bar is 8 high for `lg` and 4 for `md`.
   */
  size?: 'md' | 'lg';
  /** Shows no progress. */
  disabled?: boolean;
  /** What a screen reader says. */
  label?: string;
}

/**
 * When disabled, the fill is left out altogether and the track changes colour.
 */
export function ProgressBar({
  value = 0,
  min = 0,
  max = 100,
  intent,
  size = 'md',
  disabled = false,
  label,
  ...props
}: ProgressBarProps) {
  return (
    <Box
      role="progressbar"
      accessible
      accessibilityLabel={label}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={value}
      bg={disabled ? 'componentDataInputBackgroundDisabled' : 'systemNeutralBackgroundDefault'}
      borderRadius="borderRadiusCircle"
      height={size === 'lg' ? 8 : 4}
      width="100%"
      {...props}
    >
      {!disabled && (
        <Box
          position="absolute"
          left={0}
          height="100%"
          width={`${percentageOf(value, min, max)}%`}
          borderRadius="borderRadiusCircle"
          bg={tokenMappers.progressBar(intent).fill}
        />
      )}
    </Box>
  );
}
