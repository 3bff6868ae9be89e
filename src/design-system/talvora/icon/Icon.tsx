import type { ComponentType } from 'react';
import type { ColorToken } from '#/config/theme/tokens/themeTypes';
import type { RawColor } from '../../styles/ColorRGB';
import { styleUtils, type IconSize } from '../../styles/styleUtils';
import { useTheme } from '../TalvoraProvider';
import type { DrawingProps } from './drawing';
import { colorOf } from './colorOf';

export interface IconProps extends Omit<DrawingProps, 'color'> {
  /** A drawing of the icon set. */
  as: ComponentType<DrawingProps>;
  /** Of the scale, or in points. */
  size?: IconSize | number;
  /** A colour token or a raw colour; without one the drawing keeps its own. */
  color?: ColorToken | RawColor;
  /** In a pill: keeps its own colour and size. */
  customIcon?: boolean;
}

export function Icon({ as: Drawing, size = 'sm', color, customIcon: _customIcon, ...props }: IconProps) {
  const theme = useTheme();
  const pixels = typeof size === 'number' ? size : styleUtils.getIconSize(size);
  return <Drawing height={pixels} width={pixels} color={color && colorOf(theme, color)} {...props} />;
}
