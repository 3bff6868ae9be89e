import { setTimeout as wait } from 'node:timers/promises';
import * as v from 'valibot';
import { BACKEND_ROLES, type BackendRole } from '../roles.ts';

const wholeNumber = (lowest: number, highest: number) =>
  v.pipe(v.number(), v.integer(), v.minValue(lowest), v.maxValue(highest));

const place = {
  role: v.picklist(BACKEND_ROLES),
  /** The path within the role, with all below it; left out, the whole role misbehaves. */
  path: v.optional(v.pipe(v.string(), v.startsWith('/'))),
  /** How many requests it befalls; left out, all until the faults are deleted. */
  times: v.optional(wholeNumber(1, 1_000_000)),
};

/** Several may befall one request: `late`, then `cut` is a service that starts anew over it. */
export const faultSchema = v.variant('kind', [
  v.strictObject({ ...place, kind: v.literal('status'), status: wholeNumber(200, 599) }),
  /** The service hears of it late, and does as it is asked all the same: the client may have given up by then. */
  v.strictObject({ ...place, kind: v.literal('late'), ms: wholeNumber(1, 600_000) }),
  /** The service does as it is asked at once, and says so late. */
  v.strictObject({ ...place, kind: v.literal('slow'), ms: wholeNumber(1, 600_000) }),
  v.strictObject({ ...place, kind: v.literal('hang') }),
  v.strictObject({ ...place, kind: v.literal('cut') }),
  /** The service does as it is asked, but its answer doesn't arrive. */
  v.strictObject({ ...place, kind: v.literal('lost') }),
  v.strictObject({ ...place, kind: v.literal('garbage') }),
  /** The service does as it is asked, and answers something else, with status 200. */
  v.strictObject({ ...place, kind: v.literal('answer'), body: v.unknown() }),
  /**
   * "attachments.markets": a list on the way stands for each of its members, "*" for each of a record. What is given
   * stands there `instead`.
   */
  v.strictObject({
    ...place,
    kind: v.literal('without'),
    field: v.pipe(v.string(), v.nonEmpty()),
    instead: v.optional(v.unknown()),
  }),
  /** Each figure comes as a text. */
  v.strictObject({ ...place, kind: v.literal('texts') }),
]);
export type Fault = v.InferOutput<typeof faultSchema>;

/** The faults that tests have asked for. */
export class FaultBook {
  private faults: { fault: Fault; timesLeft: number }[] = [];
  private end = new AbortController();

  add(fault: Fault) {
    this.faults.push({ fault, timesLeft: fault.times ?? Infinity });
  }

  /** Also for the requests that are under way: what is late goes on at once. */
  clear() {
    for (const entry of this.faults) entry.timesLeft = 0;
    this.faults = [];
    this.end.abort();
    this.end = new AbortController();
  }

  async wait(ms: number) {
    await wait(ms, undefined, { ref: false, signal: this.end.signal }).catch(() => undefined);
  }

  /** The faults that befall one request, oldest first. Each counts as used once it is taken from here. */
  *befalling(role: BackendRole, path: string, isPossible = (_kind: Fault['kind']) => true): Generator<Fault> {
    for (const entry of this.faults) {
      const { fault } = entry;
      const isThere = fault.role === role && (!fault.path || path === fault.path || path.startsWith(`${fault.path}/`));
      if (!isThere || entry.timesLeft === 0 || !isPossible(fault.kind)) continue;
      entry.timesLeft -= 1;
      yield fault;
    }
  }
}

/** A copy without the field, or with something else there. */
export function withoutField(body: unknown, field: string, instead?: unknown): unknown {
  const [name = '', ...rest] = field.split('.');
  if (Array.isArray(body)) return body.map((member) => withoutField(member, field, instead));
  if (typeof body !== 'object' || body === null) return body;
  const change = (value: unknown) => (rest.length === 0 ? instead : withoutField(value, rest.join('.'), instead));
  const members = Object.entries(body).map(([key, value]) => [key, [key, '*'].includes(name) ? change(value) : value]);
  return Object.fromEntries(members.filter(([, value]) => value !== undefined));
}

/** A copy in which "7" stands for 7. */
export function withTextsForFigures(body: unknown): unknown {
  return JSON.parse(JSON.stringify(body), (_name, value) => (typeof value === 'number' ? String(value) : value));
}
