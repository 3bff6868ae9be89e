import { appendQuery } from '#/config/urls/appendQuery';
import { parseAddress } from '#/config/urls/parseAddress';
import { safeDecodeURIComponent } from '#/config/urls/safeDecode';
import { isLogoutPage } from '#/config/urls/trustedAddress';
import type { RouteParams } from '../router/routerTypes';
import type { PageRecord } from './pageRecord';

type IsTrusted = (address: string) => boolean;

/** Whether a value from a link has the form that a page expects. */
export type LinkParamForm = (value: string, isTrusted: IsTrusted) => boolean;

/** Of a game, a competition, a selection or a player. */
export const numberForm: LinkParamForm = (value) => /^\d{1,15}$/.test(value);
/** A code, or a name as it stands in addresses. */
export const codeForm: LinkParamForm = (value) => /^[\w.:~'-]+$/.test(value);
/** For what is compared with other texts, or sent on, but never shown. */
export const textForm: LinkParamForm = () => true;
/** It opens with the customer's session. */
export const ownPageForm: LinkParamForm = (value, isTrusted) =>
  parseAddress(value) !== undefined && isTrusted(value) && !isLogoutPage(value);
/** The same for a page of a site whose address the app knows: its path there. */
export const sitePathForm: LinkParamForm = (value) => !isLogoutPage(`https://site/${value}`);

/** The tab that a page opens with, and the product that the customer comes from. */
const ofEveryPage = { tab: textForm, xsell: codeForm };

const ofPath = (path = '') => Object.fromEntries([...path.matchAll(/:(\w+)/g)].map(([, name]) => [name, codeForm]));

/** A bet that lacks funds says these to the account site, which gives them back. Only the app speaks for a bet. */
const ofBets = ['topupamount', 'balancerequired', 'betnowsource', 'betkey'];
const isOfBet = (name: string) => ofBets.includes(name.toLowerCase());

/** The params that a service gives a page: with those of a bet the next deposit would place it. */
export const withoutBet = (params: RouteParams = {}): RouteParams =>
  Object.fromEntries(Object.entries(params).filter(([name]) => !isOfBet(name)));

/**
 * What of a link's query reaches the page. Links write the names in whatever case; a list has one for each of its values,
 * "marketId[0]", whose brackets may be escaped.
 */
export function takeLinkParams(
  { path, linkParams, passesLinkParamsOn }: Pick<PageRecord, 'path' | 'linkParams' | 'passesLinkParamsOn'>,
  query: Readonly<Record<string, string>>,
  isTrusted: IsTrusted,
): RouteParams {
  const forms = new Map(Object.entries<LinkParamForm>({ ...ofEveryPage, ...ofPath(path), ...linkParams }));
  const names = new Map([...forms.keys()].map((name) => [name.toLowerCase(), name]));
  const taken: RouteParams = {};
  const passedOn: Record<string, string> = {};
  for (const [key, value] of Object.entries(query)) {
    const [, given = '', place = ''] = /^(.*?)(\[\d+\])?$/s.exec(safeDecodeURIComponent(key)) ?? [];
    const name = names.get(given.toLowerCase());
    if (name === undefined) {
      if (!isOfBet(given)) passedOn[key] = value;
    } else if (forms.get(name)?.(value, isTrusted)) taken[name + place] = value;
  }
  return passesLinkParamsOn && Object.keys(passedOn).length > 0 ? { ...taken, passedOn } : taken;
}

/**
 * A page of the account site with its params. What a link has brought beside them is for the site alone: it goes into
 * the query of this address and nowhere else, and takes no name from the page's own.
 */
export const appendPageQuery = (address: string, { passedOn, ...own }: RouteParams): string =>
  appendQuery(appendQuery(address, own), { ...(passedOn as object) });
