import { readTokenClaims } from '#/config/session/readTokenClaims';

/** For which product a session was opened, as its token says. */
export const getAuthProductFromJwt =
  (decode: (token: string) => Record<string, unknown>) =>
  (token: string | undefined): string | null => {
    if (!token) return null;
    try {
      const { prd } = decode(token);
      return typeof prd === 'string' && prd ? prd : null;
    } catch {
      return null;
    }
  };

export const getAuthProduct = getAuthProductFromJwt(readTokenClaims);
