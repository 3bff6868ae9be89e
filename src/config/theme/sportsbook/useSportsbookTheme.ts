import { useContext } from 'react';
import { SportsbookThemeContext } from './SportsbookThemeContext';

/** The current theme with the means to change it. */
export const useSportsbookTheme = () => useContext(SportsbookThemeContext);
