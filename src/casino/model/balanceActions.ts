/** The type of the action by which a casino page asks for fresh balances. */
export const CASINO_BALANCE_REFRESH_REQUEST = 'CASINO_BALANCE_REFRESH_REQUEST';
/** The same for the customer's return from another product. */
export const XSELL_BALANCE_REFRESH_REQUEST = 'XSELL_BALANCE_REFRESH_REQUEST';
