import type { AllHTMLAttributes, ElementType, Ref } from 'react';
import type { TalvoraTheme } from '#/config/theme/tokens/themeTypes';
import { useTheme } from '../../talvora/TalvoraProvider';
import { resolveResponsiveDisplay, type Visibility } from '../breakpoints/resolveResponsiveDisplay';
import type { BoxStyleProps } from '../styles/boxStyleProps';
import { resolveBoxStyle } from '../styles/resolveBoxStyle';
import { styleSheet, type StyleRecord } from '../styles/styleSheet';

type CssSource = StyleRecord | ((theme: TalvoraTheme) => StyleRecord) | undefined;

/** A further style, after the style props; of several the last wins. Nested selectors ("&:hover") are allowed. */
export type Css = CssSource | readonly Css[];

export interface BoxProps
  extends
    BoxStyleProps,
    Visibility,
    Omit<AllHTMLAttributes<HTMLElement>, keyof BoxStyleProps | 'as' | 'size' | 'wrap'> {
  /** The element to draw. */
  as?: ElementType;
  css?: Css;
  ref?: Ref<HTMLElement>;
}

const base = { boxSizing: 'border-box' };

/** The base of the kit: an element whose every style is a prop, a token name of the theme or a CSS value. */
export function Box({
  as: Element = 'div',
  css,
  className,
  display,
  visibleFrom,
  visibleUntil,
  hiddenFrom,
  hiddenUntil,
  ...props
}: BoxProps) {
  const theme = useTheme();
  const visibility = { visibleFrom, visibleUntil, hiddenFrom, hiddenUntil };
  const shown = resolveResponsiveDisplay(visibility, display, theme.breakpointNames);
  const { style, rest } = resolveBoxStyle(theme, {
    display: Array.isArray(shown) ? shown.map((one) => one ?? 'revert') : shown,
    ...props,
  });
  const sheet = styleSheet([base, style, ...recordsOf(css, theme)], theme.breakpoints);
  return (
    <>
      <style href={sheet.className} precedence="talvora">
        {sheet.css}
      </style>
      <Element {...rest} className={className ? `${sheet.className} ${className}` : sheet.className} />
    </>
  );
}

function recordsOf(css: Css, theme: TalvoraTheme): readonly (StyleRecord | undefined)[] {
  if (isList(css)) return css.flatMap((one) => recordsOf(one, theme));
  return [typeof css === 'function' ? css(theme) : css];
}

const isList = (css: Css): css is readonly Css[] => Array.isArray(css);
