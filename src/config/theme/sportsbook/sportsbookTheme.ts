/*
 * Assembles a complete sportsbook theme by joining the measures that both modes share with the
 * colour tables cut down to one mode. The two exported creators differ only in the mode they pass,
 * and each call builds a new object.
 */
import { shadesOf } from '../tokens/colorShades';
import { backgroundColors } from './backgroundColors';
import { borderColors } from './borderColors';
import { gradientsOf } from './gradients';
import { SportsbookThemeMode } from './SportsbookThemeMode';
import { textColors } from './textColors';
import { themeMeasures } from './themeMeasures';

function themeOf(type: SportsbookThemeMode) {
  const mode = type === SportsbookThemeMode.LIGHT ? 'light' : 'dark';
  // Resolved once, because `colors` below repeats three of these entries and must agree with
  // `backgroundColors`.
  const backgrounds = shadesOf(backgroundColors, mode);
  return {
    ...themeMeasures,
    type,
    backgroundColors: backgrounds,
    textColors: shadesOf(textColors, mode),
    borderColors: shadesOf(borderColors, mode),
    gradients: gradientsOf(mode),
    colors: {
      primary: backgrounds.primary,
      primaryAccent: backgrounds.primaryAccent,
      contentSubtle: shadesOf(textColors, mode).contentSubtle,
      transparent: backgrounds.transparent,
    },
  };
}

/** What the sportsbook kit draws from: its props name entries of these groups. */
export type SportsbookTheme = ReturnType<typeof themeOf>;

export const createQuorvelTheme = () => themeOf(SportsbookThemeMode.LIGHT);
export const createDarkQuorvelTheme = () => themeOf(SportsbookThemeMode.DARK);
