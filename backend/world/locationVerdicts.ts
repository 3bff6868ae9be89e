/*
 * Builds the two answers to a location check: a token for the session, or a rejection that allows
 * another try.
 */
import type { LocationVerdict } from '#/shell/device/geolocation';

/** Not signed: only the stand-in back-end reads it. */
function createLocationToken(sessionId: string) {
  // Tokens carry base64 without its padding; the final dot below leaves the signature empty.
  const encode = (part: object) => btoa(JSON.stringify(part)).replace(/=+$/, '');
  return `${encode({ alg: 'none' })}.${encode({ ipAddress: '127.0.0.1', sessionId })}.`;
}

export const accept = (sessionId: string): LocationVerdict => ({ jwt: createLocationToken(sessionId) });

export const refuse = (): LocationVerdict => ({
  errors: [
    {
      type: 'rejection',
      retry: true,
      title: 'You are outside the state',
      message: 'Bets can be placed only inside the state. Come back and try again.',
    },
  ],
});
