import { HostType } from '#/config/environment/hostTypes';
import { MockService } from '#/config/environment/mockService';
import { HeaderName } from '#/services/http/headerNames';
import type { BackendRole } from '../roles.ts';
import { customerBookOf, type ServiceCall } from '../services/service.ts';

/** Figures that these services write as texts, too. */
const figures: Partial<Record<BackendRole, readonly string[]>> = {
  [HostType.QVX_API]: ['playerId'],
  [HostType.SB_API]: ['potentialWin', 'price'],
  [HostType.SIB]: ['id'],
  [HostType.SPB]: ['betFee', 'numLines', 'totalPotentialWin', 'totalStake'],
  [HostType.QPB]: ['betFee', 'totalPotentialWin', 'totalStake'],
  [MockService.CASINO]: ['feeds_code_mobile', 'ganid'],
};

/** What these services leave out, as another figure beside it says the same. */
const repeats: Partial<Record<BackendRole, readonly string[]>> = {
  [HostType.SPB]: ['americanOddsInt'],
  [HostType.QPB]: ['americanOddsInt'],
};

/** What some entries of a list have and others don't, without looking any poorer. */
const extras: ReadonlySet<string> = new Set([
  'displayLimit',
  'expirationDate',
  'marketBlurbs',
  'numberOfTokens',
  'shortSelectionName',
  'shortTitle',
]);

/** Lists whose entries are of several kinds, and the member by which each says its own. */
const kinds: Readonly<Record<string, string>> = {
  cards: 'cardType',
  children: 'component',
  content: 'component',
  edgeOffers: 'edge',
  layoutConfig: 'type',
  mediaTypes: 'mediaType',
  popularBettingOpportunities: 'type',
  positionedContent: 'component',
  readableRestrictions: 'type',
  rows: 'type',
  wallets: 'type',
};
/** A name that every object knows, too. */
const newKind = { id: 'constructor' };

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && [Object.prototype, null].includes(Object.getPrototypeOf(value));

/**
 * Services keep to their forms, and each does what these leave open in a way of its own. So does this one for every other
 * customer: nulls for what isn't there, texts for figures, an entry here and there that lacks what it can do without, and
 * one of a kind that the app doesn't know yet.
 */
export function writeLoosely(role: BackendRole, body: unknown, { world, headers }: ServiceCall): unknown {
  const session = customerBookOf(world).findSession(String(headers[HeaderName.SESSION_TOKEN]));
  const isLoose = (world.seed + (session?.customer.customerId ?? 0)) % 2 === 1;

  function loosen(value: unknown, name: string, position: number): unknown {
    if (value === undefined || repeats[role]?.includes(name)) return null;
    if (typeof value === 'number' && figures[role]?.includes(name)) return String(value);
    if (Array.isArray(value)) {
      const kind = kinds[name];
      const hasKinds = kind !== undefined && isRecord(value[0]) && kind in value[0];
      const entries = value.map((entry, index) => loosen(entry, '', index));
      return hasKinds ? [...entries, { ...newKind, [kind]: newKind.id }] : entries;
    }
    if (!isRecord(value)) return value;
    const isBare = position % 3 === 1;
    return Object.fromEntries(
      Object.entries(value).map(([key, member], index) => [
        key,
        isBare && extras.has(key) ? null : loosen(member, key, index),
      ]),
    );
  }
  return isLoose ? loosen(body, '', 0) : body;
}
