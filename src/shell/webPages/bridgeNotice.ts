/** What the account-and-wallet view itself has to tell, beside the messages of its page. */
export const BridgeNotice = {
  /** The customer touched the page. */
  USER_INTERACTION: 'QVWebviewUserInteraction',
  /** The page moves to another address: `{url}`. */
  NAVIGATION: 'QVWebviewNavigation',
  /** It would have moved to an address that the app wants to see first: `{url}`. */
  URL_BLOCKED: 'QVWebviewUrlBlocked',
  /** There is no page to show: no network, or a server that refuses it. */
  LOAD_FAILED: 'QVWebviewLoadFailed',
} as const;
