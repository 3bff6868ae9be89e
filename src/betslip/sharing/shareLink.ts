import { EnvironmentCountry } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { RouteNames } from '#/config/routes/routeNames';
import { requiredSetting } from '#/config/settings/settings';

/** A selection under the ids by which another customer's app finds it again. */
export interface SharedSelection {
  marketId: string;
  externalMarketId: string;
  selectionId: number;
}

/** The same selections share one text, in whichever order they were chosen. */
function buildShareQuery(selections: readonly SharedSelection[]): string {
  const keys = selections.map(({ externalMarketId, selectionId }) => ({
    key: `${externalMarketId}-${selectionId}`,
    externalMarketId,
    selectionId,
  }));
  keys.sort((a, b) => (a.key < b.key ? -1 : Number(a.key > b.key)));
  return keys
    .map(
      ({ externalMarketId, selectionId }, i) => `marketId[${i}]=${externalMarketId}&selectionId[${i}]=${selectionId}&`,
    )
    .join('');
}

/** The text's units in a signed number of 32 bits. */
export function shareHashCode(text: string): string {
  let hash = 0;
  for (let i = 0; i < text.length; i++) hash = (Math.imul(hash, 31) + text.charCodeAt(i)) | 0;
  return String(hash);
}

export const getMarketHash = (selections: readonly SharedSelection[]) => shareHashCode(buildShareQuery(selections));

/** Whoever opens the link splits it again. */
export const getShareBetId = (marketHash: string, userId: string | number) => `${userId}_${marketHash}`;

const domainOf = (country: EnvironmentCountry) =>
  requiredSetting(country === EnvironmentCountry.USA ? 'USA_DOMAIN' : 'CANADA_DOMAIN');

function getUrlForCountry(country: EnvironmentCountry): string {
  const isOnWebSite =
    QVFeatureFlags.get(Flag.MIRTAL_ENABLE_WEB_REGION_SELECTOR) &&
    QVFeatureFlags.get(Flag.MIRTAL_ENABLE_NEW_SHARE_LINKS);
  const domain = domainOf(country);
  return isOnWebSite ? `https://sportsbook.${domain}` : `https://account.sportsbook.${domain}/sportsbook`;
}

export const getAddToBetslipUrl = (country: EnvironmentCountry) =>
  `${getUrlForCountry(country)}/${RouteNames.DEEPLINK_ADD_TO_BETSLIP}`;

/** A link that puts the selections on the betslip of whoever opens it. */
export function buildShareableUrl(
  userId: string | number,
  selections: readonly SharedSelection[],
  country: EnvironmentCountry,
) {
  const marketHash = getMarketHash(selections);
  const shareBetId = getShareBetId(marketHash, userId);
  const query = `${buildShareQuery(selections)}shareBetId=${shareBetId}`;
  const url = encodeURI(`${getAddToBetslipUrl(country)}?${query}`);
  return { url, shareBetId, marketHash };
}
