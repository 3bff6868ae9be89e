import { useContext } from 'react';
import { StyleThemeContext } from './SportsbookThemeContext';

/** The theme that the sportsbook kit's primitives resolve their style props against. */
export const useStyleTheme = () => useContext(StyleThemeContext);
