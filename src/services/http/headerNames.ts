/** The headers in which the HTTP client tells the services who asks. */
export const HeaderName = {
  SESSION_TOKEN: 'x-authentication',
  APPLICATION_KEY: 'x-application',
  REGION: 'x-sportsbook-region',
  GEOLOCATION_TOKEN: 'x-geo-packet',
  APP_VERSION: 'x-app-version',
  UNIQUE_ID: 'x-uuid',
  IP_ADDRESS: 'x-ip-address',
  CLIENT_ID: 'x-client-id',
  PERSONALIZATION: 'x-personalization',
  PERSONALIZATION_TOKEN: 'x-personalization-token',
} as const;
