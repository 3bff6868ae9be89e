import type { AppStorage } from '#/config/storage/storageTypes';
import type { Session } from '../model/managerTypes';
import type { SecretStorage } from './secretStorage';

/** What the app keeps of a session over a restart. Each value is the key under which it is stored. */
export const TokenName = {
  Login: 'account/loginToken',
  Auth: 'account/authToken',
  SessionId: 'account/sessionId',
  SportsbookSessionRegion: 'account/sportsbookSessionRegion',
} as const;
export type TokenName = (typeof TokenName)[keyof typeof TokenName];

/** How long a token may be kept, in days: for a store that has its entries expire, as cookies do. */
export const TokenExpiry = { Auth: 1, Login: 30, SessionId: 1 } as const;
export type TokenExpiry = (typeof TokenExpiry)[keyof typeof TokenExpiry];

const expiryByToken = new Map<string, TokenExpiry>([
  [TokenName.Auth, TokenExpiry.Auth],
  [TokenName.Login, TokenExpiry.Login],
  [TokenName.SessionId, TokenExpiry.SessionId],
]);

export const findTokenExpiry = (token: string) => expiryByToken.get(token);

/** The tokens lie encrypted; the region of the session is no secret. */
export function sessionStorageHandler(storage: Pick<AppStorage, 'getItem' | 'setItem'>, secrets: SecretStorage) {
  return {
    getLoginToken: async () => (await secrets.getItem(TokenName.Login)) || undefined,
    setLoginToken: (token?: string) => secrets.setItem(TokenName.Login, token || undefined),
    setSessionValues(session?: Partial<Session>) {
      secrets.setItem(TokenName.Auth, session?.token ?? '');
      secrets.setItem(TokenName.SessionId, session?.sessionId ?? '');
    },
    getSessionRegion: async () => storage.getItem(TokenName.SportsbookSessionRegion),
    setSessionRegion: (region: string) => storage.setItem(TokenName.SportsbookSessionRegion, region),
    /** At the end of a session. */
    clear() {
      for (const token of [TokenName.Login, TokenName.Auth, TokenName.SessionId]) secrets.setItem(token, undefined);
      storage.setItem(TokenName.SportsbookSessionRegion, undefined);
    },
  };
}
