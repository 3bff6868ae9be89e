/** Whose it is what the app remembers, in the store, on the device or on a page; that decides when it goes. */
export const Owner = {
  /** A customer's, while their session lasts. */
  SESSION: 'SESSION',
  /** A customer's who may come back: it stays when their session ends, and goes when another customer logs in. */
  CUSTOMER: 'CUSTOMER',
  /** For whoever holds the phone. */
  DEVICE: 'DEVICE',
  /** What the services publish for everybody. */
  CONTENT: 'CONTENT',
} as const;
export type Owner = (typeof Owner)[keyof typeof Owner];
