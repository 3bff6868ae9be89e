import { labelCase } from '#/config/theme/labelCase';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { FooterLink } from './FooterLink';
import type { FooterLinkSection } from './footerLinkGroups';
import { useFooterGroups } from './useFooterGroups';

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
