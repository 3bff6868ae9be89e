import type { ColorToken, TokenGroup, TokenOf } from '#/config/theme/tokens/themeTypes';
import type { RawColor } from '../../styles/ColorRGB';
import type { StyleProp } from '../../styles/createStyleResolver';
import { textStyleProps } from '../../styles/talvoraStyleProps';
import type { Responsive } from '../breakpoints/toResponsiveArray';

/** The phone's style props, and what only a page has. */
export const boxStyleProps = {
  ...textStyleProps,
  mx: ['marginInline', 'space'],
  my: ['marginBlock', 'space'],
  marginX: ['marginInline', 'space'],
  marginY: ['marginBlock', 'space'],
  px: ['paddingInline', 'space'],
  py: ['paddingBlock', 'space'],
  paddingX: ['paddingInline', 'space'],
  paddingY: ['paddingBlock', 'space'],
  border: ['border'],
  cursor: ['cursor'],
  transition: ['transition', 'transitions'],
} as const satisfies Record<string, StyleProp>;

type Table = typeof boxStyleProps;
type ValueOf<Prop extends StyleProp> = Prop[1] extends 'colors'
  ? ColorToken | RawColor | 'inherit' | undefined
  : (Prop[1] extends TokenGroup ? TokenOf<Prop[1]> : never) | (string & {}) | number | undefined;

/** Each takes a token name, a CSS value, pixels, or one of these for each range of widths. */
export type BoxStyleProps = {
  readonly [Name in keyof Table]?: Responsive<ValueOf<Table[Name]>> | readonly ValueOf<Table[Name]>[];
};
