import { ink } from './inkShades';

/** A colour role in its two modes. */
export type Shades = readonly [light: string, dark: string];

type Mode = 'light' | 'dark';

/** What can't be pressed now is quieter than the rest, but still tells why. */
export const disabledShades: Shades = ['#5E6C70', ink.disabled];

/** The colours of one mode; a table of shades can't name a role in one mode and forget it in the other. */
export function shadesOf<Role extends string>(table: Readonly<Record<Role, Shades>>, mode: Mode) {
  const column = mode === 'light' ? 0 : 1;
  const entries = Object.entries<Shades>(table).map(([role, shades]) => [role, shades[column]]);
  return Object.fromEntries(entries) as Record<Role, string>;
}
