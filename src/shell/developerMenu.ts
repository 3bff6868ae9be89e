import { DevSettings } from 'react-native';

/** Adds a line to the platform's developer menu, which release builds lack. */
export const addDeveloperMenuItem = (title: string, onChosen: () => void) => DevSettings.addMenuItem(title, onChosen);
