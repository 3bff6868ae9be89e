import type { NativeSession, SessionHintMap } from '#/shell/coreModules/accountModule';
import type { Session } from '../model/managerTypes';

/** "Normal" lets the customer log in when there is no session, "Silent" only looks; a login token renews a session. */
export type SessionHint = 'Normal' | 'Silent' | { loginToken?: string };

export function convertSessionHintToMap(hint: SessionHint): SessionHintMap {
  if (typeof hint === 'string') return { hint };
  return hint.loginToken ? { loginToken: hint.loginToken } : { hint: 'Silent' };
}

const parseDate = (text: string | undefined) => (text ? new Date(text) : undefined);

export function parseSession(session: NativeSession | null | undefined): Session | undefined {
  return session ? { ...session, created: parseDate(session.created), expires: parseDate(session.expires) } : undefined;
}

/** The customer's session before this one. */
export interface PriorSession {
  created: Date;
}

export function parsePriorSession(session: { created: string } | null | undefined): PriorSession | undefined {
  const created = parseDate(session?.created);
  return created && !Number.isNaN(created.getTime()) ? { created } : undefined;
}
