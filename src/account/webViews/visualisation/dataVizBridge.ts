/** What the live visualisation's page sends to the app. */
export const USER_INTERACTED_ACTION = 'viz-webview/bridge/to-react/user-interacted-action';
export const LOAD_ERROR_ACTION = 'viz-webview/bridge/to-react/load-error-action';
export const FULLSCREEN_ACTION = 'viz-webview/bridge/to-react/fullscreen-action';
