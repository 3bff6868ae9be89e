import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import type { SportsbookTheme } from '#/config/theme/sportsbook/sportsbookTheme';
import { boxProps } from '../styles/boxProps';
import { BaseLinearGradient, type GradientProps } from './BaseLinearGradient';
import type { BoxProps } from './Box';

interface LinearGradientProps extends GradientProps, Omit<BoxProps, 'ref' | 'forwardRef'> {
  /** A gradient of the theme, or its colours themselves. */
  colors: keyof SportsbookTheme['gradients'] | readonly string[];
}

/** A container painted with a gradient. */
export function LinearGradient({ colors, ...props }: LinearGradientProps) {
  const theme = useStyleTheme();
  const { style, rest } = boxProps(theme, props);
  return (
    <BaseLinearGradient
      {...rest}
      style={style}
      colors={typeof colors === 'string' ? theme.gradients[colors] : colors}
    />
  );
}
