/** What a JSON web token says, unchecked: whoever takes the token checks it. Throws for a text that is no token. */
export function readTokenClaims(token: string): Record<string, unknown> {
  const claims = token.split('.')[1] ?? '';
  return JSON.parse(atob(claims.replace(/-/g, '+').replace(/_/g, '/'))) as Record<string, unknown>;
}
