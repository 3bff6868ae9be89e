import { Appearance } from 'react-native';
import { SportsbookThemeMode } from './SportsbookThemeMode';

export const systemIsDarkMode = () => Appearance.getColorScheme() === 'dark';

/** The mode that the device asks for. */
export const getSystemColour = () => (systemIsDarkMode() ? SportsbookThemeMode.DARK : SportsbookThemeMode.LIGHT);
