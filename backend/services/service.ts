import { createHash } from 'node:crypto';
import type { IncomingHttpHeaders } from 'node:http';
import { HeaderName } from '#/services/http/headerNames';
import { Refusal } from '../refusal.ts';
import type { BackendRole } from '../roles.ts';
import { Bookmaker } from '../world/book/bookmaker.ts';
import { giveEarlierBets } from '../world/book/earlierBets.ts';
import { CustomerBook, type CustomerSession } from '../world/book/customerBook.ts';
import type { World } from '../world/worldTypes.ts';
import { LIVE_REGIONS } from './regions/regions.ts';

/** "GET /static/:region.json" has the parameter "region". */
type PathParameter<Route extends string> = Route extends `${string}:${infer Rest}`
  ? Rest extends `${infer Name}/${infer More}`
    ? WithoutEnding<Name> | PathParameter<`/${More}`>
    : WithoutEnding<Rest>
  : never;
type WithoutEnding<Name extends string> = Name extends `${infer Stem}.${string}` ? Stem : Name;

export interface ServiceCall<Route extends string = string> {
  world: World;
  params: Readonly<Record<PathParameter<Route>, string>>;
  query: Readonly<Partial<Record<string, string>>>;
  body: unknown;
  headers: IncomingHttpHeaders;
}

export interface Service {
  role: BackendRole;
  /** By method and path: "GET /rewards/v2". */
  calls: Readonly<Record<string, (call: ServiceCall) => unknown>>;
}

/**
 * What a service answers to each call: the body, or an `Answer` where its headers matter. Throw a `Refusal` for any
 * other status than 200, and read a request's body with `readInput`.
 */
export function service<Route extends string>(
  role: BackendRole,
  calls: { [Name in Route]: (call: ServiceCall<Name>) => unknown },
): Service {
  return { role, calls: calls as Service['calls'] };
}

export class Answer {
  constructor(
    readonly body: unknown,
    readonly headers: Readonly<Record<string, string>>,
  ) {}
}

/** Data that the client asks for again and again: the headers tell it for how long an answer stays fresh. */
export function liveData(body: unknown, maxAgeInSeconds = 2): Answer {
  const hash = createHash('sha1').update(JSON.stringify(body)).digest('base64url');
  return new Answer(body, { etag: `"${hash}"`, 'cache-control': `max-age=${maxAgeInSeconds}`, age: '0' });
}

/** State that lives and ends with the world, such as what customers have saved: a reset clears it. */
export function worldState<State>(create: (world: World) => State): (world: World) => State {
  const states = new WeakMap<World, State>();
  return (world) => {
    const state = states.get(world) ?? create(world);
    states.set(world, state);
    return state;
  };
}

export const bookmakerOf = worldState((world) => new Bookmaker(world));

const BETS_PER_SIZE = 10;
/** In the usual world a new customer has no bets yet. */
export const customerBookOf = worldState(
  (world) =>
    new CustomerBook(world.clock, (customer) =>
      giveEarlierBets(world, bookmakerOf(world), customer, BETS_PER_SIZE * (world.size - 1)),
    ),
);

/** Nothing for a logged-out customer; an unknown or ended session is refused. */
export function findSession({ world, headers }: ServiceCall): CustomerSession | undefined {
  const token = headers[HeaderName.SESSION_TOKEN];
  if (token === undefined) return undefined;
  const session = customerBookOf(world).findSession(String(token));
  if (!session) throw new Refusal(401, 'The session has ended.');
  return session;
}

/** For calls that only a logged-in customer may make. */
export function requireSession(call: ServiceCall): CustomerSession {
  const session = findSession(call);
  if (!session) throw new Refusal(401, 'Log in first.');
  return session;
}

export function requireApplicationKey({ headers }: ServiceCall) {
  const name = HeaderName.APPLICATION_KEY;
  if (!headers[name]) throw new Refusal(403, `The application key is missing: header ${name}.`);
}

/** Where the customer is, as their client says. */
export const regionOf = ({ headers }: Pick<ServiceCall, 'headers'>) =>
  String(headers[HeaderName.REGION] ?? '').toUpperCase();

export const countryOf = (call: Pick<ServiceCall, 'headers'>) =>
  LIVE_REGIONS.find(({ region }) => region === regionOf(call))?.country;

export function requireRegion({ headers }: ServiceCall) {
  const name = HeaderName.REGION;
  if (!headers[name]) throw new Refusal(400, `The region is missing: header ${name}.`);
}

/** For calls that are allowed only where betting is. */
export function requireLocation({ headers }: ServiceCall) {
  const name = HeaderName.GEOLOCATION_TOKEN;
  if (!headers[name]) throw new Refusal(400, `The verified location is missing: header ${name}.`);
}
