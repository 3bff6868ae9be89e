import { ColorRGB } from './ColorRGB';

/**
 * What a style prop sets: a key of the native style, or whatever a function makes of the value. The value may name a
 * token of a theme group.
 */
export type StyleProp = readonly [target: string | StyleMaker, tokenGroup?: string];
type StyleMaker = (value: never) => object | undefined;

type Values = Readonly<Record<string, unknown>>;

/**
 * Makes the function that parts a component's props into its style and the rest. It runs for every drawn component:
 * it looks only at the props that are there, each by one look-up in the table.
 *
 * A value that names a token of the prop's group becomes that token's value; any other is used as it is. Of a list
 * (a value for each range of widths) a phone takes the first.
 */
export function createStyleResolver(table: Readonly<Record<string, StyleProp>>) {
  const styleProps = new Map(Object.entries(table));

  return function resolveStyleProps(theme: object, props: object) {
    const groups = theme as Readonly<Record<string, Values | undefined>>;
    const style: Record<string, unknown> = {};
    const rest: Record<string, unknown> = {};
    for (const name in props) {
      const given = (props as Values)[name];
      const styleProp = styleProps.get(name);
      if (!styleProp) {
        rest[name] = given;
      } else if (given !== undefined) {
        const value: unknown = Array.isArray(given) ? given[0] : given;
        const [target, tokenGroup] = styleProp;
        const token = tokenGroup && typeof value === 'string' ? groups[tokenGroup]?.[value] : undefined;
        const resolved = value instanceof ColorRGB ? value.color : (token ?? value);
        if (typeof target === 'string') style[target] = resolved;
        else Object.assign(style, target(resolved as never));
      }
    }
    return { style, rest };
  };
}
