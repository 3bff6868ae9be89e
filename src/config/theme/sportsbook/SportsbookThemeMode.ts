/**
 * Names the two modes once, as values and as type.
 */
export const SportsbookThemeMode = { LIGHT: 'LIGHT', DARK: 'DARK' } as const;
export type SportsbookThemeMode = (typeof SportsbookThemeMode)[keyof typeof SportsbookThemeMode];
