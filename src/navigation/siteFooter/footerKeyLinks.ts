import { isCanadianRegion } from '#/config/environment/regions';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { type LinkTable, LinkType } from '#/store/static/linkTypes';
import type { RootState } from '#/store/storeTypes';
import { getQuickLinkDetails } from '../quickLinks/getQuickLinkDetails';
import type { QuickLinkRecord } from '../quickLinks/quickLinkRecord';
import { hasDefaultInState } from './footerLinkGroups';

const requiredLinks = [
  { linkType: LinkType.Careers, title: 'Careers' },
  { linkType: LinkType.Security, title: 'Security' },
  { linkType: LinkType.PrivacyPolicy, title: 'Privacy Policy' },
  { linkType: LinkType.TermsAndConditions, title: 'Terms of Use' },
  { linkType: LinkType.PressAndMedia, title: 'Press & Media' },
];

const notInCanada: readonly LinkType[] = [LinkType.Security, LinkType.PressAndMedia];

/** The links that every page of the site ends with. */
export function keyLinksSelector(links: LinkTable, region: string | undefined): QuickLinkRecord[] {
  const isValidForCountry = (linkType: LinkType) => !isCanadianRegion(region) || !notInCanada.includes(linkType);
  return requiredLinks
    .filter(({ linkType }) => hasDefaultInState(links, linkType) && isValidForCountry(linkType))
    .flatMap((link) => getQuickLinkDetails(link) ?? []);
}

export const footerKeyLinksSelector = (state: RootState) =>
  keyLinksSelector(state.static.links, getSportsbookRegion(state));
