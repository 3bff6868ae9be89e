import { cloneElement, type ReactElement } from 'react';
import type { ColorToken, TalvoraTheme } from '#/config/theme/tokens/themeTypes';
import type { RawColor } from '../../styles/ColorRGB';
import { colorOf } from './colorOf';

interface IconWithColorProps {
  theme: Pick<TalvoraTheme, 'colors'>;
  icon: ReactElement<{ color?: string }>;
  color: ColorToken | RawColor;
}

/** Draws an icon that a caller has made, in a colour that the caller doesn't choose. */
export function IconWithColor({ theme, icon, color }: IconWithColorProps) {
  return cloneElement(icon, { color: colorOf(theme, color) });
}
