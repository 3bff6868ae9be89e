import type { accountActions } from '#/account/model/accountSlice';

/** The customer has logged out. The account stands above the store, so its action is known here by its type. */
export const ACCOUNT_LOGOUT = 'account/logout' satisfies typeof accountActions.logout.type;
