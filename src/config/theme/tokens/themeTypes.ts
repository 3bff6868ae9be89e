import type { baseLightTheme } from './baseThemes';

type Base = typeof baseLightTheme;

/** Design tokens by group; each group maps token names to values. */
export type DesignTheme = {
  readonly [Group in keyof Base]: Readonly<Record<keyof Base[Group], Base[Group][keyof Base[Group]]>>;
};
export type TokenGroup = keyof DesignTheme;
export type TokenOf<Group extends TokenGroup> = keyof DesignTheme[Group] & string;
export type ColorToken = TokenOf<'colors'>;
export type SpaceToken = TokenOf<'space'>;

/** Some tokens of some groups: how a product or a library differs from a whole theme. */
export type ThemeOverrides = { readonly [Group in TokenGroup]?: Readonly<Record<string, unknown>> };

/** A theme as components read it: its ranges of widths are lists. */
export type TalvoraTheme = Omit<DesignTheme, 'breakpoints'> & {
  readonly breakpoints: readonly string[];
  readonly breakpointNames: readonly string[];
};
