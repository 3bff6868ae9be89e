import { Flag } from '#/config/flags';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { RouteNames } from '#/config/routes/routeNames';
import { useConfig } from '#/config/staticConfig/ConfigContext';
import { getFooterLinks } from '#/config/staticConfig/siteDataSelectors';
import { labelCase } from '#/config/theme/labelCase';
import { DisplaySize, useDisplaySize } from '#/design-system/sportsbook/display/displaySize';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';
import { FooterLink } from './FooterLink';
import { type FooterColumns, footerLinkGroupsSelector, type FooterLinkSection } from './footerLinkGroups';

/** On a narrow page the menu of all sports stands below the footer. */
const getExcludeRoutes = (size: DisplaySize) => (size === DisplaySize.SMALL ? [RouteNames.ALL_SPORTS] : []);

/** The footer's columns of links: those of the configuration, or those that the site tells of the region. */
function useFooterGroups(): FooterColumns {
  const links = useStateSelector((state) => state.static.links);
  const siteGroups = useStateSelector(getFooterLinks);
  const configuredGroups = useConfig().config.static?.footerLinks;
  const isConfigured = useFeatureFlag(Flag.ZEP_ENABLE_FOOTER_LINKS_WITH_CONFIG);
  const excludedRoutes = getExcludeRoutes(useDisplaySize());
  return footerLinkGroupsSelector(links, isConfigured ? configuredGroups : siteGroups, excludedRoutes);
}

/** Two stand side by side on the narrowest window. */
const MIN_COLUMN_WIDTH = 128;

function LinkSection({ name, links, isOneLine }: FooterLinkSection & { isOneLine: boolean }) {
  return (
    <Column>
      <Text
        type="h3"
        color="footerLink"
        fontSize="smallcopy"
        fontVariation="bold"
        textTransform={labelCase}
        whiteSpace="nowrap"
        marginBottom="smaller"
      >
        {name}
      </Text>
      <Column type="ul">
        {links.map((link, index) => (
          <Column key={index} type="li">
            <FooterLink link={link} isOneLine={isOneLine} />
          </Column>
        ))}
      </Column>
    </Column>
  );
}

/** The footer's columns of links. */
export function LinksMain({ isLargeOrResponsiveScreen }: { isLargeOrResponsiveScreen: boolean }) {
  const columns = Object.entries(useFooterGroups());
  return (
    <Row fill flexWrap="wrap" gap="large">
      {columns.map(([column, { sections }]) => (
        <Column key={column} fill minWidth={MIN_COLUMN_WIDTH} gap="large">
          {sections.map((section, index) => (
            <LinkSection key={index} {...section} isOneLine={isLargeOrResponsiveScreen} />
          ))}
        </Column>
      ))}
    </Row>
  );
}
