import { THEMES } from '#/config/theme/tokens/themes';

/** The case in which the brand sets small labels. */
export const labelCase = THEMES.quorvel.textCase.labelMedium;
