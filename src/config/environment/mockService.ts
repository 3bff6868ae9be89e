/** Services of the mock server that are no role of the HTTP client. */
export const MockService = {
  CASINO: 'CASINO',
  EXPERIMENTS: 'EXPERIMENTS',
  MARKET_PRICES: 'MARKET_PRICES',
  OBP: 'OBP',
  MEMBERSHIP_SHOP: 'MEMBERSHIP_SHOP',
  RACING: 'RACING',
  REGION_SERVICE: 'REGION_SERVICE',
  RETAIL_VENUES: 'RETAIL_VENUES',
} as const;
export type MockService = (typeof MockService)[keyof typeof MockService];
