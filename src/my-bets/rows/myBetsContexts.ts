import { createContext } from 'react';

/** The tab whose bets are drawn; null where bets stand outside the tabs. */
export const SelectedTabContext = createContext<string | null>(null);
export const SelectedTabProvider = SelectedTabContext.Provider;

/** Whether they are the bets of a region that the customer isn't in. */
export const IsOtherStateContext = createContext(false);
export const IsOtherStateProvider = IsOtherStateContext.Provider;
