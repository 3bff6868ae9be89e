import type { IncomingHttpHeaders } from 'node:http';
import type { BackendRole } from '../roles.ts';
import { RecentList } from './recentList.ts';

export interface LoggedRequest {
  role: BackendRole;
  method: string;
  /** Within the role. */
  path: string;
  query: unknown;
  headerNames: string[];
  body: unknown;
  /** Absent while there is no answer, and for good when there was none. */
  status?: number;
}

/** `header` is where a websocket's address carries its key. */
const secretName = /pass(word|code)|secret|token|auth|credential|jwt|session|^header$/i;

/** A copy in which no password and no token can be read. */
export function redact(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(redact);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, member]) => [name, secretName.test(name) ? '(redacted)' : redact(member)]),
  );
}

interface Request {
  method: string;
  query: unknown;
  headers: IncomingHttpHeaders;
  body?: unknown;
}

/** What the app has asked for, so that tests can look at it. */
export class RequestLog extends RecentList<LoggedRequest> {
  note(role: BackendRole, path: string, { method, query, headers, body }: Request): LoggedRequest {
    const entry: LoggedRequest = {
      role,
      method,
      path,
      query: redact(query),
      headerNames: Object.keys(headers),
      body: typeof body === 'string' ? '(text)' : redact(body),
    };
    this.add(entry);
    return entry;
  }
}
