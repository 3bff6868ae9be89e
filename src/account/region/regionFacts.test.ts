/*
 * Checks for each region which regional links the account offers and which brand its casino has.
 * The popup list and the native links are built separately, so both are held against the same
 * expectation.
 */
import { expect, test } from 'vitest';
import { casinoBrand } from '../bridge/appDomain';
import { getAccountListPopupLinks } from '../links/getAccountListPopupLinks';
import { getAccountLinks, nativeLinksConfig } from '../links/nativeLinksConfig';

const regionalLinks = ['tax-information', 'dravik-loyalty'];

test.each([
  ['NJ', 'tax-information', 'quorvel'],
  ['PA', 'tax-information dravik-loyalty', 'quorvel'],
  ['MD', 'tax-information dravik-loyalty', 'quorvel'],
  ['CT', 'tax-information', 'ashkaro'],
  ['MR', 'tax-information', 'ashkaro'],
  ['ON', '', 'quorvel'],
])('in %s the account has the links "%s", and the casino is of %s', (region, links, brand) => {
  for (const listed of [
    getAccountListPopupLinks(region),
    [...getAccountLinks(nativeLinksConfig, region).values()].flat(),
  ]) {
    const routes = listed.map(({ route }) => route);
    // Filtering `regionalLinks` fixes the order of the names, whatever the order on the page.
    expect(regionalLinks.filter((link) => routes.includes(link as never)).join(' ')).toBe(links);
  }
  expect(casinoBrand(region)).toBe(brand);
});
