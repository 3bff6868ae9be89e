import { dequal } from 'dequal';
import { isCanadianRegion } from '#/config/environment/regions';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { roomForText } from '#/config/theme/textScale';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { type LinkTable, LinkType } from '#/store/static/linkTypes';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { getQuickLinkDetails } from '../quickLinks/getQuickLinkDetails';
import type { QuickLinkRecord } from '../quickLinks/quickLinkRecord';
import { FooterLink } from './FooterLink';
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
function keyLinksSelector(links: LinkTable, region: string | undefined): QuickLinkRecord[] {
  const isValidForCountry = (linkType: LinkType) => !isCanadianRegion(region) || !notInCanada.includes(linkType);
  return requiredLinks
    .filter(({ linkType }) => hasDefaultInState(links, linkType) && isValidForCountry(linkType))
    .flatMap((link) => getQuickLinkDetails(link) ?? []);
}

const footerKeyLinksSelector = (state: RootState) => keyLinksSelector(state.static.links, getSportsbookRegion(state));

const MAX_HEIGHT = 50;

/** Side by side on a wide page, else in columns of two. */
export function KeyLinks({ isLargeOrResponsiveScreen }: { isLargeOrResponsiveScreen: boolean }) {
  const links = useStateSelector(footerKeyLinksSelector, dequal);
  return (
    <Box
      type="ul"
      fill
      direction={isLargeOrResponsiveScreen ? 'row' : 'column'}
      contentDistribution={isLargeOrResponsiveScreen ? 'space-between' : 'start'}
      flexWrap="wrap"
      alignWrappedChildren="start"
      maxHeight={roomForText(MAX_HEIGHT)}
    >
      {links.map((link, index) => (
        <Box key={index} type="li" marginRight="base">
          <FooterLink link={link} hasBullet isOneLine />
        </Box>
      ))}
    </Box>
  );
}
