import type { TalvoraTheme } from '#/config/theme/tokens/themeTypes';
import type { StyleProp } from '../../styles/createStyleResolver';
import { toResponsiveArray } from '../breakpoints/toResponsiveArray';
import { boxStyleProps } from './boxStyleProps';
import type { StyleRecord, StyleValue } from './styleSheet';

const table = new Map<string, StyleProp>(Object.entries(boxStyleProps));

/** Parts a component's props into its style and the rest. A value that names a token of its group becomes its value. */
export function resolveBoxStyle(theme: TalvoraTheme, props: object) {
  const groups = theme as unknown as Readonly<Record<string, Readonly<Record<string, StyleValue>> | undefined>>;
  const style: StyleRecord = {};
  const rest: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(props)) {
    const styleProp = table.get(name);
    if (!styleProp) {
      rest[name] = value;
    } else if (value !== undefined) {
      const [target, groupName] = styleProp;
      const tokens = groupName === undefined ? undefined : groups[groupName];
      const byRange: StyleValue[] = Array.isArray(value) ? value : toResponsiveArray(value, theme.breakpointNames);
      style[String(target)] = byRange.map((one) => (typeof one === 'string' ? (tokens?.[one] ?? one) : one));
    }
  }
  return { style, rest };
}
