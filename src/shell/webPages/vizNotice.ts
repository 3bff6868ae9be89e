/** What the view for video and trackers itself has to tell, beside the messages of its page. */
export const VizNotice = {
  USER_INTERACTED: 'viz-webview/bridge/to-react/user-interacted-action',
  LOAD_ERROR: 'viz-webview/bridge/to-react/load-error-action',
  /** The customer has pressed its full-screen button, there and back. */
  FULLSCREEN: 'viz-webview/bridge/to-react/fullscreen-action',
} as const;
