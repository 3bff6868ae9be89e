import { requiredSetting } from '#/config/settings/settings';
import { pxGlobals } from './pxGlobals';

/** By which bot defence knows each product and environment. */
const AppId = {
  Prod: 'Rq4NwZ7e',
  Dev: 'Lh2XsP9c',
  RacingProd: 'Vd6GmQ3a',
  RacingCert: 'Wn8KpF5t',
  RacingQA: 'Zc3RjH7v',
} as const;

const SPORTSBOOK_HOSTS: readonly (string | undefined)[] = ['qv-dynamic-aw', 'qv-stateselector'];

/** Racing has pages of its own; inside a page that hosts the sportsbook it counts as the sportsbook. */
const isRacingPage = (product: string) => product === 'racing' && !SPORTSBOOK_HOSTS.includes(pxGlobals.QV?.CONFIG?.app);

export function getAppId(product: string, environmentType: string): string {
  if (!isRacingPage(product)) return environmentType === 'prod' ? AppId.Prod : AppId.Dev;
  if (environmentType === 'prod') return AppId.RacingProd;
  return environmentType === 'cert' ? AppId.RacingCert : AppId.RacingQA;
}

/** Where the client script lies; the empty text means the page's own server. */
export function getJsScriptPath(product: string, environmentType: string): string {
  if (!isRacingPage(product)) return '';
  if (environmentType === 'prod') return `${requiredSetting('RACING_PROD_HOST')}/pxp/v1/proxy`;
  const host = environmentType === 'cert' ? 'RACING_STAGING_HOST' : 'RACING_QA_HOST';
  return `${requiredSetting(host)}/pxp/v1/proxy`;
}
