import { readTokenClaims } from './readTokenClaims';

/** What the app reads of a location token. */
export interface GeolocationJwtProperties {
  /** Where the customer came from when the location was checked. */
  ipAddress?: string;
  /** For which session the token was issued. */
  sessionId?: string | number;
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);
const idOf = (value: unknown) => (typeof value === 'number' ? value : textOf(value));

/** The token's claims, unchecked: whoever takes the token checks it. Nothing for a token that can't be read. */
export function getGeolocationJwtProperties(token: string | undefined): GeolocationJwtProperties {
  if (!token) return {};
  try {
    const { ipAddress, sessionId } = readTokenClaims(token);
    return { ipAddress: textOf(ipAddress), sessionId: idOf(sessionId) };
  } catch {
    return {};
  }
}
