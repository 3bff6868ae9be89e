/** A browser has no developer menu of the app's. */
export const addDeveloperMenuItem = (_title: string, _onChosen: () => void) => undefined;
