import type { ThemeOverrides } from './themeTypes';

type Extended<Theme, Overrides> = {
  readonly [Group in keyof Theme]: Group extends keyof Overrides
    ? Theme[Group] & Readonly<Overrides[Group]>
    : Theme[Group];
};

/** A new theme: the tokens that the overrides name replace or join those of the same group; the rest stays. */
export function extendTheme<Theme extends object, Overrides extends ThemeOverrides>(
  theme: Theme,
  overrides: Overrides,
) {
  const extended = { ...theme } as Record<string, unknown>;
  for (const [group, tokens] of Object.entries(overrides)) {
    extended[group] = { ...(extended[group] as object | undefined), ...tokens };
  }
  return extended as Extended<Theme, Overrides>;
}
