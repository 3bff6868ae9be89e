export const APP_START = 'APP_START';

/** The app's streams begin their work with it. */
export const appStart = () => ({ type: APP_START });
