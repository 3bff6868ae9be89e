/** The products that a customer can be in without leaving the app. */
export const Product = { SB: 'SB', CASINO: 'CASINO', RACING: 'RACING' } as const;
export type Product = (typeof Product)[keyof typeof Product];
