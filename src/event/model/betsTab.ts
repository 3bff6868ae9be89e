/** The tab of an event's page that lists the customer's own bets on it. */
export const BETS_TAB_ID = '0';

export const findBetsTab = (tabRecords: readonly { id: string }[] | undefined) =>
  tabRecords?.some(({ id }) => id === BETS_TAB_ID) ?? false;
